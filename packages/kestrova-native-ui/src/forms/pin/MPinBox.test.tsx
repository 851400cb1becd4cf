import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { MPinBox, type MPinBoxProps } from './MPinBox';

const calls = { onComplete: jest.fn(), updatePref: jest.fn(), signOut: jest.fn() };
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

async function enter(pin: string) {
  for (const digit of pin) await fireEvent.press(screen.getByLabelText(digit));
  await act(async () => jest.runOnlyPendingTimers());
}

const open = (step: MPinBoxProps['step']) =>
  render(<MPinBox step={step} savedPasscode="1234" {...calls} />);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a new PIN is entered twice', async () => {
  await open('create');
  await enter('1111');
  await enter('1112');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.getByText('passcode:create')).toBeTruthy();
  await enter('1111');
  expect(calls.onComplete).not.toHaveBeenCalled();
  await enter('1111');
  expect(calls.updatePref).toHaveBeenCalledWith({ passcode: '1111' });
  expect(calls.onComplete).toHaveBeenCalledTimes(1);
});

test('the PIN goes with the biometrics', async () => {
  await open('remove');
  await enter('9999');
  await enter('1234');
  expect(calls.updatePref).toHaveBeenCalledWith({ passcode: '', biometricsOn: false });
  expect(calls.onComplete).toHaveBeenCalledTimes(1);
});

test('the sixth wrong PIN ends the session', async () => {
  await open('unlock');
  for (let i = 0; i < 5; i++) await enter('9999');
  expect(calls.signOut).not.toHaveBeenCalled();
  expect(screen.getByText('passcode:attempt')).toBeTruthy();
  await enter('9999');
  expect(calls.signOut).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('without a way to end the session nothing opens', async () => {
  await render(<MPinBox step="unlock" savedPasscode="1234" onComplete={calls.onComplete} />);
  for (let i = 0; i < 7; i++) {
    await enter('9999');
    await fireEvent.press(screen.getByLabelText('common:clear'));
  }
  expect(calls.onComplete).not.toHaveBeenCalled();
  await enter('1234');
  expect(calls.onComplete).toHaveBeenCalledTimes(1);
});

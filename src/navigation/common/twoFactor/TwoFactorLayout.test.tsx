import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getStringAsync } from 'expo-clipboard';
import { changeLanguage } from '@/services/i18n';
import type { TwoFactorParams } from '@/services/routes';
import { storage } from '@/services/storage';
import { resetCountdown } from '@/widgets/form/twoFactor';
import { TwoFactorLayout } from './TwoFactorLayout';

jest.mock('expo-clipboard', () => ({ getStringAsync: jest.fn() }));

const NOW = Date.UTC(2026, 0, 5);
const onSubmit = jest.fn();

beforeAll(() => changeLanguage('en'));
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  onSubmit.mockReset();
  resetCountdown();
});
afterEach(() => jest.useRealTimers());

const open = (params: Partial<TwoFactorParams>) =>
  render(<TwoFactorLayout type="SMS" onSubmit={onSubmit} {...params} />);

const after = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const field = () => screen.getByPlaceholderText('000000');
const type = (code: string) => fireEvent.changeText(field(), code);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const submitted = () => onSubmit.mock.calls;

/** A server that answers each request for a code when the test says so. */
function codes() {
  const answers: ((otpId: string | null) => Promise<void>)[] = [];
  const onSend = jest.fn(
    (_isResend: boolean) =>
      new Promise<{ data: object }>((resolve) => {
        answers.push((otpId) => act(async () => resolve({ data: { sendWithdrawOTP: { otpId } } })));
      }),
  );
  return { answers, onSend };
}

test('a code goes back with the id of the latest request, and not before that has come', async () => {
  const { answers, onSend } = codes();
  await open({ onSend });
  await type('123456');
  await press('PLEASE WAIT...');
  expect(submitted()).toEqual([]);

  await answers[0]!('first');
  await after(121_000);
  await press('Resend SMS');
  await press('PLEASE WAIT...');
  await answers[1]!('second');
  await press('SUBMIT');
  expect(submitted()).toEqual([['123456', 'second']]);
  expect(onSend.mock.calls).toEqual([[false], [true]]);
});

test('another SMS can be had only after two minutes', async () => {
  const { onSend } = codes();
  await open({ onSend });
  expect(screen.getByText('Enter the code within 120s')).toBeTruthy();
  await after(120_000);
  expect(screen.getByText('Enter the code within 0s')).toBeTruthy();
  await after(1000);
  await press('Resend SMS');
  expect(screen.getByText('Enter the code within 120s')).toBeTruthy();
});

test.each([
  ['no other', 0, 90],
  ['an earlier', 60_000, 90],
  ['a later', 10_000, 110],
])('a code that the caller sent 30 s ago, with %s SMS known', async (_, age, seconds) => {
  if (age) await storage.write('smsSentAt', String(NOW - age));
  const { onSend } = codes();
  await open({ onSend, alreadySentAt: NOW - 30_000 });
  expect(screen.getByText(`Enter the code within ${seconds}s`)).toBeTruthy();
  expect(onSend).not.toHaveBeenCalled();
  await type('123456');
  await press('SUBMIT');
  expect(submitted()).toHaveLength(1);
});

test('a sign-in takes a code while its SMS is still on the way', async () => {
  await open({ purpose: 'SignIn', onSend: codes().onSend });
  await type('12345');
  await press('SUBMIT');
  expect(submitted()).toEqual([]);
  await type('123456');
  await press('SUBMIT');
  expect(submitted()).toHaveLength(1);
});

test('a code is handed on once, however often the button is pressed meanwhile', async () => {
  let finish = () => {};
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  await open({ type: 'APP' });
  await type('123456');
  await press('SUBMIT');
  await after(600);
  await press('PLEASE WAIT...');
  expect(submitted()).toHaveLength(1);

  await act(async () => finish());
  await press('SUBMIT');
  expect(submitted()).toHaveLength(2);
});

test.each([
  ['123', '123'],
  ['654321', '654321'],
  ['1234567', '000'],
  ['123 456', '000'],
  ['12a456', '000'],
  ['', '000'],
])('pasting "%s" over 000 gives %s and submits nothing', async (text, code) => {
  jest.mocked(getStringAsync).mockResolvedValue(text);
  await open({ type: 'APP' });
  await type('000');
  await press('Paste');
  expect(field().props.value).toBe(code);
  expect(submitted()).toEqual([]);
});

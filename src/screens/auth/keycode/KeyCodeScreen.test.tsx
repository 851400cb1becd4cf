import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getRecord, updateRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import { KeyCodeScreen } from './KeyCodeScreen';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ setOptions: () => {} }),
}));

const close = jest.spyOn(NavigationService, 'close').mockReturnValue(undefined);

beforeEach(() => {
  jest.useFakeTimers();
  close.mockClear();
});
afterEach(() => jest.useRealTimers());

const open = (step?: 'create' | 'remove') =>
  render(<KeyCodeScreen route={{ key: '', name: 'KeyCodeModal', params: step && { step } }} />);

async function enter(pin: string) {
  for (const digit of pin) await fireEvent.press(screen.getByLabelText(digit));
  await act(async () => jest.runOnlyPendingTimers());
}

test('a PIN is set once it was entered twice, and removed by itself together with biometrics', async () => {
  await open();
  await enter('1234');
  expect(getRecord('preference').passcode).toBe('');
  await enter('1234');
  expect(getRecord('preference').passcode).toBe('1234');
  expect(close).toHaveBeenCalledTimes(1);
  await screen.unmount();

  updateRecord('preference', { biometricsOn: true });
  await open('remove');
  await enter('0000');
  expect(close).toHaveBeenCalledTimes(1);
  await enter('1234');
  expect(getRecord('preference')).toMatchObject({ passcode: '', biometricsOn: false });
  expect(close).toHaveBeenCalledTimes(2);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Overlays, Sheet, Text } from 'kestrova-native-ui';
import { BackHandler } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { getRecord, updateRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import { LockScreen } from './LockScreen';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));
jest.mock('@/api/client/client', () => ({ graphQLClient: { mutate: jest.fn() } }));
jest.mock('@/services/analytics', () => ({ Analytics: { identify: jest.fn() } }));
jest.mock('@/services/errorReports', () => ({ setReportedUser: jest.fn() }));
jest.mock('@/services/navigation', () => ({ NavigationService: { reset: jest.fn() } }));
jest.mock('./biometrics', () => ({ supportsBiometrics: async () => false }));

const start = () =>
  render(
    <LockScreen>
      <Text>Balance</Text>
    </LockScreen>,
  );

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockImplementation();
  updateRecord('auth', { accessToken: 'token' });
  updateRecord('notification', { pushToken: 'push' });
  updateRecord('preference', { passcode: '1234' });
  await start();
});
afterEach(() => jest.useRealTimers());

async function enter(pin: string) {
  for (const digit of pin) await fireEvent.press(screen.getByLabelText(digit));
  await act(async () => jest.runOnlyPendingTimers());
}

test('what is beneath the lock can be neither read nor pressed', async () => {
  expect(screen.queryByText('Balance')).toBeNull();
  await enter('1234');
  expect(screen.getByText('Balance')).toBeVisible();
});

test('the back key closes no sheet beneath the lock, however late that opened', async () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.unshift(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) };
  });
  const goBack = () => act(async () => void listeners.some((listen) => listen({} as never)));
  const close = jest.fn();
  const app = (isOpen: boolean) => (
    <LockScreen>
      <Overlays>
        <Sheet isOpen={isOpen} onClose={close} />
      </Overlays>
    </LockScreen>
  );
  await screen.rerender(app(false));
  await screen.rerender(app(true));
  await goBack();
  expect(close).not.toHaveBeenCalled();
  await enter('1234');
  await goBack();
  expect(close).toHaveBeenCalledTimes(1);
});

test('the right PIN opens it even after five wrong ones', async () => {
  for (let tries = 0; tries < 5; tries += 1) await enter('0000');
  await enter('1234');
  expect(screen.getByText('Balance')).toBeVisible();
  expect(getRecord('auth').accessToken).toBe('token');
});

test('starting the app anew gives no more guesses; the right PIN does', async () => {
  for (let tries = 0; tries < 5; tries += 1) await enter('0000');
  await screen.unmount();
  await start();
  await enter('1234');
  await screen.unmount();
  await start();
  for (let tries = 0; tries < 5; tries += 1) await enter('0000');
  expect(getRecord('preference').passcode).toBe('1234');
  await screen.unmount();
  await start();
  await enter('0000');
  expect(getRecord('preference').passcode).toBe('');
});

test.each([
  ['agrees', () => Promise.resolve({ data: { signOut: true } })],
  ['refuses', () => Promise.resolve({ error: new Error('Refused') })],
  ['is out of reach', () => Promise.reject(new Error('Network request failed'))],
  ['never answers', () => new Promise(() => {})],
])('the sixth wrong PIN ends the session when the server %s', async (_, answer) => {
  jest.mocked(graphQLClient.mutate).mockReturnValue(answer());
  for (let tries = 0; tries < 6; tries += 1) await enter('0000');
  expect(getRecord('auth').accessToken).toBe('');
  expect(getRecord('preference').passcode).toBe('');
  expect(NavigationService.reset).toHaveBeenCalled();
  expect(graphQLClient.mutate).toHaveBeenCalledWith(
    expect.objectContaining({ variables: { token: 'token', pushToken: 'push' } }),
  );
});

import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'kestrova-native-ui';
import { captureError } from '@/services/errorReports';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/services/errorReports', () => ({ captureError: jest.fn() }));

let isThere = false;
function Header() {
  if (!isThere) throw new Error('Not loaded');
  return <Text>Sign In</Text>;
}

async function passMinute() {
  for (let second = 0; second < 60; second++) {
    await act(async () => jest.advanceTimersByTime(1000));
  }
}

test('what is missing without a word comes back by itself, and is asked for ever more rarely', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  await render(
    <ErrorBoundary isQuiet>
      <Header />
    </ErrorBoundary>,
  );
  await passMinute();
  expect(jest.mocked(captureError).mock.calls.length).toBeLessThan(10);
  isThere = true;
  await passMinute();
  expect(screen.getByText('Sign In')).toBeVisible();
});

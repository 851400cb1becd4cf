import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Alert as NativeAlert, Platform, Text } from 'react-native';
import { Alert } from './Alert';
import { Alert as WebAlert } from './Alert.web';
import { Backdrop } from './Backdrop';
import { declineQuestions, LoadingSpinner, Sheet, showConfirmDialog, showSnackBar } from '.';
import { renderWithOverlays, withOverlays } from './renderWithOverlays';

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each message stays for its own time', async () => {
  showSnackBar('before the app is drawn');
  await renderWithOverlays();
  expect(screen.queryByRole('alert')).toBeNull();

  await act(async () => showSnackBar('first'));
  await pass(3000);
  await act(async () => showSnackBar('second', { status: 'error' }));
  await pass(3400);
  expect(screen.getByRole('alert')).toHaveTextContent('second');
  await pass(400);
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each(['android', 'ios'] as const)('%s reads each message aloud once', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const read = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await renderWithOverlays();
  for (const message of ['Copied', 'Copied', 'Sent']) await act(async () => showSnackBar(message));
  expect(read.mock.calls.map(([text]) => text)).toEqual(['Copied', 'Copied', 'Sent']);
  jest.restoreAllMocks();
});

test('one call ends the spinner, however many started it', async () => {
  await renderWithOverlays();
  await act(async () => {
    LoadingSpinner.show();
    LoadingSpinner.show();
  });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(async () => LoadingSpinner.hide());
  expect(screen.queryByRole('progressbar')).toBeNull();
});

const actions = () => ({
  positive: { text: 'Discard', style: 'destructive' as const, onPress: jest.fn() },
  negative: { text: 'Keep', onPress: jest.fn() },
  neutral: { text: 'Report', onPress: jest.fn() },
});

test.each([
  ['android', ['Keep', 'Report', 'Discard']],
  ['ios', ['Keep', 'Discard', 'Report']],
] as const)('the message box of %s gets its buttons in order', (os, order) => {
  jest.replaceProperty(Platform, 'OS', os);
  const alert = jest.spyOn(NativeAlert, 'alert').mockImplementation(() => {});
  Alert.confirm('', 'Discard?', actions());
  expect(alert.mock.lastCall?.[2]?.map(({ text }) => text)).toEqual(order);
  expect(alert.mock.lastCall?.[3]).toEqual({ cancelable: false });
  jest.restoreAllMocks();
});

test('the web asks one question after the other and loses none', async () => {
  await renderWithOverlays();
  const first = actions();
  const onPress = jest.fn();
  await act(async () => {
    WebAlert.confirm('Discard?', '', first);
    WebAlert.alert('', 'Signed out', { onPress });
  });
  await fireEvent.press(screen.getByText('common:ok'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Report'));
  expect(first.neutral.onPress).toHaveBeenCalledTimes(1);
  expect(first.positive.onPress).not.toHaveBeenCalled();
  expect(screen.queryByText('Discard?')).toBeNull();
});

test('a question whose screen has gone counts as declined, a message stays', async () => {
  await renderWithOverlays();
  const answers: boolean[] = [];
  await act(async () => {
    void WebAlert.ask('Sell?').then((answer) => answers.push(answer));
    WebAlert.alert('', 'Signed out');
  });
  await act(async () => declineQuestions());
  expect(answers).toEqual([false]);
  expect(screen.queryByText('Sell?')).toBeNull();
  expect(screen.getByText('Signed out')).toBeTruthy();

  await act(async () => void WebAlert.ask('Buy?').then((answer) => answers.push(answer)));
  await fireEvent.press(screen.getAllByText('common:ok').at(-1)!);
  expect(answers).toEqual([false, true]);
});

test('a box of a phone can still be pressed then, but nothing comes of it', () => {
  const alert = jest.spyOn(NativeAlert, 'alert').mockImplementation(() => {});
  const { positive, negative } = actions();
  Alert.confirm('Sell?', '', { positive, negative });
  declineQuestions();
  for (const button of alert.mock.lastCall?.[2] ?? []) button.onPress?.();
  expect(negative.onPress).toHaveBeenCalledTimes(1);
  expect(positive.onPress).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('a dialog without texts for its buttons has the usual ones', async () => {
  await renderWithOverlays();
  await act(async () => showConfirmDialog('Sure?', '', { positive: {}, negative: {} }));
  expect(screen.getByText('common:cancel')).toBeTruthy();
  expect(screen.getByText('common:ok')).toBeTruthy();
});

test('a sheet keeps its content while it slides away', async () => {
  const sheet = (isOpen: boolean) => (
    <Sheet isOpen={isOpen} onClose={() => {}} title="Terms">
      {isOpen && <Text>content</Text>}
    </Sheet>
  );
  await renderWithOverlays(sheet(true));
  expect(screen.getByText('content')).toBeTruthy();
  await screen.rerender(withOverlays(sheet(false)));
  expect(screen.getByText('content')).toBeTruthy();
  await pass(300);
  expect(screen.queryByText('content')).toBeNull();
});

test('a double click on what opens a sheet doesn’t close it again, a later press beside it does', async () => {
  const onClose = jest.fn();
  await render(<Backdrop onClose={onClose} />);
  await fireEvent.press(screen.root!);
  expect(onClose).not.toHaveBeenCalled();
  await pass(500);
  await fireEvent.press(screen.root!);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet closes when another screen opens over its own', async () => {
  let leave = () => {};
  const navigation = { addListener: (_: string, listener: () => void) => void (leave = listener) };
  const onClose = jest.fn();
  await renderWithOverlays(
    <NavigationContext value={navigation as never}>
      <Sheet isOpen onClose={onClose} />
    </NavigationContext>,
  );
  await act(async () => leave());
  expect(onClose).toHaveBeenCalledTimes(1);
});

import { act, renderHook } from '@testing-library/react-native';
import { declineQuestions } from 'kestrova-native-ui';
import { AppState, type AppStateStatus } from 'react-native';
import { getRecord, updateRecord } from '@/api/records/records';
import { captureError } from '@/services/errorReports';
import { scanBiometrics, supportsBiometrics } from './biometrics';
import { useLock } from './useLock';

jest.mock('kestrova-native-ui', () => ({ declineQuestions: jest.fn() }));
jest.mock('./biometrics', () => ({ scanBiometrics: jest.fn(), supportsBiometrics: jest.fn() }));
jest.mock('@/services/errorReports', () => ({ captureError: jest.fn() }));

const scan = jest.mocked(scanBiometrics);
const supports = jest.mocked(supportsBiometrics);

let enter: (state: AppStateStatus) => Promise<void>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  supports.mockResolvedValue(true);
  scan.mockResolvedValue(false);
  updateRecord('preference', { passcode: '1234', biometricsOn: false });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    enter = (state) => act(async () => listener(state));
    return { remove: jest.fn() };
  });
});
afterEach(() => jest.useRealTimers());

const start = async () => (await renderHook(useLock)).result;

async function startOpen() {
  const lock = await start();
  await act(async () => lock.current.unlock());
  expect(lock.current.isCovered).toBe(false);
  return lock;
}

async function leave(ms: number) {
  await enter('inactive');
  await enter('background');
  jest.setSystemTime(Date.now() + ms);
  await enter('active');
}

test('it is locked from the first frame on', async () => {
  const frames: boolean[] = [];
  await renderHook(() => frames.push(useLock().isLocked));
  expect(frames[0]).toBe(true);
});

test.each([
  [3000, false],
  [3001, true],
  [-1, true],
])('after %i ms in the background it is locked: %s', async (ms, isLocked) => {
  const lock = await startOpen();
  await leave(ms);
  expect(lock.current.isLocked).toBe(isLocked);
  expect(lock.current.isCovered).toBe(isLocked);
});

test('it hides the app whenever that is left, and a mere interruption never locks', async () => {
  const lock = await startOpen();
  await enter('inactive');
  jest.advanceTimersByTime(60_000);
  expect(lock.current).toMatchObject({ isCovered: true, isLocked: false });
  await enter('active');
  expect(lock.current).toMatchObject({ isCovered: false, isLocked: false });
});

test('a recognised user needs no PIN, at the start and at every return', async () => {
  updateRecord('preference', { biometricsOn: true, wrongPins: 5 });
  scan.mockResolvedValue(true);
  const lock = await start();
  expect(lock.current.isLocked).toBe(false);
  expect(getRecord('preference').wrongPins).toBe(0);

  scan.mockResolvedValue(false);
  await leave(3001);
  expect(lock.current).toMatchObject({ isLocked: true, state: 'refused' });
  await leave(3001);
  expect(scan).toHaveBeenCalledTimes(3);
});

test('the system’s own prompt may cover the app for long without a second one', async () => {
  updateRecord('preference', { biometricsOn: true });
  let answer = (_isRecognised: boolean) => {};
  scan.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const lock = await start();
  expect(lock.current.state).toBe('scanning');
  await leave(3001);
  expect(scan).toHaveBeenCalledTimes(1);
  await act(async () => answer(true));
  expect(lock.current.isLocked).toBe(false);
});

test.each([
  ['are off', () => updateRecord('preference', { biometricsOn: false }), 0],
  ['are not supported', () => supports.mockResolvedValue(false), 0],
  ['fail', () => supports.mockRejectedValue(new Error('No answer')), 1],
])('only the PIN opens it when biometrics %s', async (_, given, reports) => {
  updateRecord('preference', { biometricsOn: true });
  given();
  const lock = await start();
  expect(scan).not.toHaveBeenCalled();
  expect(lock.current.isLocked).toBe(true);
  expect(captureError).toHaveBeenCalledTimes(reports);
});

test('without a passcode it only finds out what the device supports', async () => {
  updateRecord('preference', { passcode: '', biometricsOn: true, supportBiometrics: false });
  const lock = await start();
  await leave(3001);
  expect(lock.current.isCovered).toBe(false);
  expect(scan).not.toHaveBeenCalled();
  expect(getRecord('preference').supportBiometrics).toBe(true);
});

test.each([
  ['stays open', '', 0],
  ['is declined when that locks it', '1234', 1],
])('a question that the app was left with %s', async (_, passcode, times) => {
  updateRecord('preference', { passcode });
  await startOpen();
  await leave(3001);
  expect(declineQuestions).toHaveBeenCalledTimes(times);
});

test('a sign-out opens it, and the next passcode locks only once the app is left', async () => {
  const lock = await start();
  await act(async () => updateRecord('preference', { passcode: '' }));
  expect(lock.current.isCovered).toBe(false);
  await act(async () => updateRecord('preference', { passcode: '5678' }));
  expect(lock.current.isCovered).toBe(false);
  await leave(3001);
  expect(lock.current.isLocked).toBe(true);
});

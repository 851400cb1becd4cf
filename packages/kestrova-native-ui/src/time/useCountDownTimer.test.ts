import { act, renderHook } from '@testing-library/react-native';
import { useCountDownTimer } from './useCountDownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('counts down while it runs, keeps its place in a pause and starts over', async () => {
  const { result } = await renderHook(() => useCountDownTimer(10, false));
  await after(5000);
  expect(result.current.timeLeft).toBe(10);

  await act(async () => result.current.play());
  await after(4000);
  await act(async () => result.current.pause());
  await after(4000);
  expect(result.current).toMatchObject({ timeLeft: 6, isExpired: false });

  await act(async () => result.current.play());
  await after(6000);
  expect(result.current).toMatchObject({ timeLeft: 0, isExpired: true });

  await act(async () => {
    result.current.reset();
    result.current.play();
  });
  await after(1000);
  expect(result.current).toMatchObject({ timeLeft: 9, isExpired: false });
});

test.each([0, -5])('a count of %i that starts at once has run out', async (seconds) => {
  const { result } = await renderHook(() => useCountDownTimer(seconds, true));
  expect(result.current).toMatchObject({ timeLeft: 0, isExpired: true });
});

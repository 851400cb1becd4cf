import { act, renderHook } from '@testing-library/react-native';
import { useCountdown, useTimeNow } from './clock';
import { formatCountdown, formatTime } from './formatTime';

const NOW = new Date(2026, 0, 5, 9, 8, 7, 400).getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const after = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('a countdown shows every second down to 0 and is over only after it', async () => {
  const { result } = await renderHook(() => useCountdown({ startTime: NOW, length: 3000 }));
  const seen = [result.current];
  for (let second = 0; second < 4; second += 1) {
    await after(1000);
    seen.push(result.current);
  }
  expect(seen).toEqual([
    { countdown: 3, isExpired: false },
    { countdown: 2, isExpired: false },
    { countdown: 1, isExpired: false },
    { countdown: 0, isExpired: false },
    { countdown: 0, isExpired: true },
  ]);
});

test('a countdown that is started anew never shows more than its length', async () => {
  const { result, rerender } = await renderHook(useCountdown, {
    initialProps: { startTime: NOW, length: 60_000 },
  });
  jest.setSystemTime(NOW + 700);
  await rerender({ startTime: NOW + 700, length: 60_000 });
  expect(result.current.countdown).toBe(60);
});

test('the clock draws once a second, in local time', async () => {
  const drawn: string[] = [];
  await renderHook(() => drawn.push(useTimeNow('YYYY-MM-DD HH:mm:ss')));
  await after(2000);
  expect(drawn).toEqual(['2026-01-05 09:08:07', '2026-01-05 09:08:08', '2026-01-05 09:08:09']);
});

test('formats a point in time and what is left', () => {
  expect(formatTime(NOW, 'MM/DD/YYYY HH:mm')).toBe('01/05/2026 09:08');
  expect([600, 59, 0].map(formatCountdown)).toEqual(['10:00', '00:59', '00:00']);
});

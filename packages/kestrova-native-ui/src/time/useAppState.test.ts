import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useAppState, useImmediateIntervalForeground } from './useAppState';

let enterState: (state: 'active' | 'inactive' | 'background') => Promise<void>;

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    enterState = (state) => act(async () => listener(state));
    return { remove: jest.fn() };
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  [false, ['in', 'out', 'in']],
  [true, ['out', 'in']],
])('with skipFirstForeground %s it reports %j', async (skipFirstForeground, reports) => {
  const seen: string[] = [];
  await renderHook(() =>
    useAppState({
      onForeground: () => seen.push('in'),
      onBackground: () => seen.push('out'),
      skipFirstForeground,
    }),
  );
  await enterState('inactive');
  await enterState('background');
  await enterState('active');
  expect(seen).toEqual(reports);
});

test('an interval runs in the foreground only, with the latest callback and at the latest interval', async () => {
  const seen: string[] = [];
  const { rerender } = await renderHook(
    ({ name, interval }: { name: string; interval: number }) =>
      useImmediateIntervalForeground(() => seen.push(name), interval),
    { initialProps: { name: 'a', interval: 1000 } },
  );
  const after = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  expect(seen).toEqual(['a']);

  await rerender({ name: 'b', interval: 3000 });
  await after(2999);
  expect(seen).toEqual(['a']);
  await after(1);
  expect(seen).toEqual(['a', 'b']);

  await enterState('background');
  await after(9000);
  expect(seen).toEqual(['a', 'b']);
  await enterState('active');
  expect(seen).toEqual(['a', 'b', 'b']);
});

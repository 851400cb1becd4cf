/*
 * Drives one source through failed and successful loads, with fake timers so that the pause before
 * a retry takes no real time.
 */
import { onDemand } from './onDemand';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one load serves all who wait, and a failed one is tried again while somebody does', async () => {
  const load = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue('drawings');
  const source = onDemand(load);
  const [gone, first, second] = [jest.fn(), jest.fn(), jest.fn()];

  // Leaves while the load is still running, so its failure finds no listener and sets no retry.
  source.subscribe(gone)();
  await jest.runAllTimersAsync();
  expect(load).toHaveBeenCalledTimes(1);

  load.mockRejectedValueOnce(new Error('offline'));
  source.subscribe(first);
  source.subscribe(second);
  await jest.runAllTimersAsync();
  expect(source.current()).toBe('drawings');
  // One for gone, a failed one shared by first and second, and its retry.
  expect(load).toHaveBeenCalledTimes(3);
  expect([gone, first, second].map((listener) => listener.mock.calls.length)).toEqual([0, 1, 1]);
});

import { onDemand } from './onDemand';

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('one load serves all who wait, and a failed one is tried again by the next', async () => {
  const load = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue('drawings');
  const source = onDemand(load);
  const [first, second, gone] = [jest.fn(), jest.fn(), jest.fn()];

  source.subscribe(first);
  await settled();
  expect(source.current()).toBeUndefined();

  source.subscribe(second);
  source.subscribe(gone)();
  await settled();
  expect(source.current()).toBe('drawings');
  expect(load).toHaveBeenCalledTimes(2);
  expect([first, second, gone].map((listener) => listener.mock.calls.length)).toEqual([1, 1, 0]);
});

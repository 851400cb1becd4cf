import { PriceStore } from './PriceStore';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('many markets that change at once are told over several frames, each of them once', () => {
  const store = new PriceStore();
  const markets = Array.from({ length: 25 }, (_, index) => `coin${index}`);
  const told: string[] = [];
  for (const market of markets) store.subscribe(market, () => told.push(market));
  const change = (changed: string[]) =>
    store.merge(Object.fromEntries(changed.map((market) => [market, {}])));

  change(markets);
  jest.runOnlyPendingTimers();
  expect(told.length).toBeLessThan(markets.length);
  // One that still waits for its turn changes once more.
  change(['coin24']);
  jest.runAllTimers();
  expect(told).toEqual(markets);

  change(['coin3']);
  jest.runAllTimers();
  expect(told).toEqual([...markets, 'coin3']);
});

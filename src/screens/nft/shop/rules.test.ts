import { addressFor, closedBy, costOf, countsOf, inTwd, labelOf } from './rules';

const NOW = 1000;

const sale = (start: number | string | null, end: number | string | null, sold = 1) => ({
  publicSaleStartAt: start,
  publicSaleEndAt: end,
  supply: sold,
  maxSupply: 10,
});

test.each([
  [sale(null, null), undefined],
  [sale(1000, '1000'), undefined],
  [sale('1001', null), 'upcoming'],
  [sale(null, 999), 'salesEnd'],
  [sale(1001, 999, 10), 'soldOut'],
  [sale(0, 0, 12), 'soldOut'],
  [{ ...sale(null, null, 5), maxSupply: 0 }, undefined],
])('%j is closed by %s', (item, state) => {
  expect(closedBy(item, NOW)).toBe(state);
});

test.each([
  [sale(null, null, 10), undefined],
  [sale(1001, 999), 'salesEnd'],
  [sale(1001, 999, 10), 'soldOut'],
  [sale(1001, null), 'upcoming'],
])('a list says of %j that it is %s', (item, label) => {
  expect(labelOf(item, NOW)).toBe(label);
});

test.each([
  [{ maxSupply: 100, supply: 10, purchaseLimit: 3, purchased: 5 }, [90, 0, 0]],
  [{ maxSupply: 10, supply: 8, purchaseLimit: 5, purchased: 1 }, [2, 4, 2]],
  [{ maxSupply: 0, supply: 5, purchaseLimit: 5, purchased: null }, [0, 5, 0]],
  [{ maxSupply: 10, supply: 12, purchaseLimit: 1, purchased: 0 }, [0, 1, 0]],
  [{ maxSupply: 10, supply: 1, purchaseLimit: undefined, purchased: 0 }, [9, undefined, undefined]],
])('%j leaves %j', (limits, [left, allowed, most]) => {
  expect(countsOf(limits)).toEqual({ left, allowed, most });
});

test.each([
  ['1500', '12.3', '2', '3,000 TWD', '25 TWD', '3,025 TWD'],
  ['0', '0.2', '3', '0 TWD', '1 TWD', '1 TWD'],
  ['1234.50', '0', '1', '1,234.5 TWD', '0 TWD', '1,234.5 TWD'],
  ['0.1', '0.1', '3', '0.3 TWD', '1 TWD', '1.3 TWD'],
])('at %s and %s each, %s pieces cost %s and %s', (price, perServiceFee, amount, ...expected) => {
  const { list, fee, total } = costOf({ price, perServiceFee }, amount)!;
  expect([list, fee, total].map(inTwd)).toEqual(expected);
});

test('without a price, a fee or an amount there is no cost', () => {
  expect(costOf({ price: '10', perServiceFee: null }, '1')).toBeUndefined();
  expect(costOf({ price: null, perServiceFee: '1' }, '1')).toBeUndefined();
  expect(costOf({ price: '10', perServiceFee: '1' }, '')).toBeUndefined();
});

test('the pieces go to the chain that they are on', () => {
  const [eth, polygon] = ['eth', 'polygon'].map((protocol) => ({ protocol, address: protocol }));
  expect(addressFor([eth!, polygon!], 'polygon')).toBe(polygon);
  expect(addressFor([eth!], 'polygon')).toBe(eth);
  expect(addressFor([], 'eth')).toBeUndefined();
});

import { visibleRows } from './rules';

const rows = [
  ['BTC', '5000'],
  ['ETH', '30'],
  ['USD', '29.99'],
  ['DOGE', '29.99'],
  ['ADA', undefined],
  ['TWD', '0'],
].map(([currency, fiatBalance]) => ({ currency, fiatBalance }) as never);

const shown = (hidesMicro: boolean, fiat: 'TWD' | 'USD') =>
  visibleRows(rows, { hidesMicro, fiat }).map(({ currency }) => currency);

test('fiats stand first, and small amounts of coins can be left out', () => {
  expect(shown(false, 'TWD')).toEqual(['USD', 'TWD', 'BTC', 'ETH', 'DOGE', 'ADA']);
  expect(shown(true, 'TWD')).toEqual(['USD', 'TWD', 'BTC', 'ETH', 'ADA']);
  expect(shown(true, 'USD')).toEqual(['USD', 'TWD', 'BTC', 'ETH', 'DOGE', 'ADA']);
});

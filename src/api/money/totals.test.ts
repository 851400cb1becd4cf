import { readMarket, readRate } from '../stream/prices';
import { sumAssets, toPortfolio } from './totals';

const price = (market: string, value: string) =>
  Object.fromEntries(readMarket({ M: market, pr: { bid: value } }));

const rate = readRate('32');
const inTWD = { ...rate, ...price('btctwd', '3000000'), ...price('ethtwd', '100000') };
const inUSD = { ...rate, ...price('btcusd', '93750') };

const holding = (currency: string, balance: string, locked = '0', avgCost = '0') =>
  ({ currency, balance, locked, avgCost }) as never;

const lent = (currency: string, balance: string) => ({ currency, balance }) as never;

test.each([
  ['all digits count until the end', [holding('TWD', '1234.99')], [], 'TWD', '1234', '1234'],
  [
    'what is locked counts',
    [holding('TWD', '1', '0.5'), holding('BTC', '0.5', '0.5')],
    [],
    'TWD',
    '3000001',
    '3000001',
  ],
  ['what is lent counts in all', [holding('TWD', '1')], [lent('ETH', '0.1')], 'TWD', '1', '10001'],
  ['the other fiat goes by its rate', [holding('USD', '2')], [], 'TWD', '64', '64'],
  [
    'dollars have cents',
    [holding('USD', '10.129'), holding('TWD', '32')],
    [],
    'USD',
    '11.12',
    '11.12',
  ],
  ['a member without anything has 0', [], [], 'USD', '0.00', '0.00'],
] as const)('%s', (_, assets, lendingBalances, fiat, spot, total) => {
  const prices = fiat === 'TWD' ? inTWD : inUSD;
  expect(
    sumAssets({ assets: [...assets], lendingBalances: [...lendingBalances] }, prices, fiat),
  ).toMatchObject({ spotTotalFiatBalance: spot, totalFiatBalance: total });
});

test.each([
  ['no balances', {}, inTWD, 'TWD'],
  ['no prices', { assets: [holding('TWD', '1')], lendingBalances: [] }, {}, 'TWD'],
  ['only the rate of the fiats', { assets: [], lendingBalances: [] }, rate, 'TWD'],
  [
    'no rate between the fiats',
    { assets: [holding('USD', '1')], lendingBalances: [] },
    price('btctwd', '3000000'),
    'TWD',
  ],
  ['prices in the other fiat alone', { assets: [], lendingBalances: [] }, inTWD, 'USD'],
  [
    'a holding of an unknown currency',
    { assets: [holding('', '1')], lendingBalances: [] },
    inTWD,
    'TWD',
  ],
  ['an odd balance', { assets: [holding('ETH', '')], lendingBalances: [] }, inTWD, 'TWD'],
  [
    'a market without a price',
    { assets: [holding('ETH', '1')], lendingBalances: [] },
    { ...inTWD, ...price('ethtwd', '') },
    'TWD',
  ],
] as const)('with %s there is no sum', (_, data, prices, fiat) => {
  const { spotTotalFiatBalance, totalFiatBalance, totalROI, totalProfit } = toPortfolio(
    structuredClone(data) as never,
    prices,
    fiat,
  );
  expect([spotTotalFiatBalance, totalFiatBalance, totalROI, totalProfit]).toEqual([
    undefined,
    undefined,
    ' - - ',
    undefined,
  ]);
});

test('what is held is known, also when nobody tells what is lent', () => {
  expect(sumAssets({ assets: [holding('TWD', '1')] }, inTWD, 'TWD')).toMatchObject({
    spotTotalFiatBalance: '1',
    totalFiatBalance: undefined,
  });
});

test('the wallet lists what is worth most first, with its return', () => {
  const data = {
    assets: [
      holding('TWD', '500'),
      holding('MITH', '7', '0', '3'),
      holding('ETH', '1', '0', '80000'),
      holding('BTC', '0.1', '0.1', '2000000'),
    ],
    lendingBalances: [],
    currenciesDepositSuspendedStatus: [
      { currency: 'ETH', suspended: true },
      { currency: 'BTC', suspended: false },
    ] as never,
  };
  const { listData, pieData, totalROI, totalProfit } = toPortfolio(data, inTWD, 'TWD');
  expect(
    listData.map((row) => [row.currency, row.fiatBalance, row.roi, row.profit, row.suspended]),
  ).toEqual([
    ['BTC', '600000', '+50.00%', '200000', false],
    ['ETH', '100000', '+25.00%', '20000', true],
    ['TWD', '500', ' - - ', '0', false],
    ['MITH', '0', ' - - ', '0', false],
  ]);
  expect([totalROI, totalProfit]).toEqual(['+45.83%', '220000.00000000']);
  expect(pieData.map(({ currency }) => currency)).toEqual(['BTC', 'ETH', 'TWD', '']);
  expect(pieData.reduce((sum, { proportion }) => sum + proportion, 0)).toBeCloseTo(100);
});

test('before there are prices a coin shows no worth and no loss', () => {
  const data = {
    assets: [holding('BTC', '1', '0', '5'), holding('TWD', '9')],
    lendingBalances: [],
  };
  const { listData } = toPortfolio(data, rate, 'TWD');
  expect(listData.map((row) => [row.currency, row.fiatBalance, row.roi, row.profit])).toEqual([
    ['TWD', '9', ' - - ', '0'],
    ['BTC', undefined, ' - - ', undefined],
  ]);
});

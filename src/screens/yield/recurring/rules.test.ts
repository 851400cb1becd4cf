import { changeLanguage, translate } from '@/services/i18n';
import {
  averagePrice,
  averageText,
  changeText,
  coinsFor,
  limitsOf,
  moneyFor,
  moneyText,
  valueChange,
} from './rules';
import { scheduleText } from './texts';

beforeAll(() => changeLanguage('en'));

test.each([
  ['daily', '', 'Daily 10:00-11:00'],
  ['weekly', 'sunday', 'Weekly, Sunday, 10:00-11:00'],
  ['monthly', '3', 'Monthly, 3rd, 10:00-11:00'],
  ['monthly', '12', 'Monthly, 12th, 10:00-11:00'],
  ['monthly', '22', 'Monthly, 22nd, 10:00-11:00'],
])('%s %s reads %s', (frequencyType, frequencyValue, text) => {
  expect(scheduleText(translate, { frequencyType, frequencyValue })).toBe(text);
});

const bought = { totalVolume: '0.003', totalFunds: '9000' };
const prices = (buyPrice: string | null, sellPrice: string | null) => ({ buyPrice, sellPrice });

test.each([
  [bought, prices('3310000', '3290000'), '+10.00%', '900 TWD'],
  [bought, prices('2999900', '2999900'), '0.00%', '0 TWD'],
  [bought, prices('1500000', '1500000'), '-50.00%', '-4,500 TWD'],
  [bought, prices('3000000', '3000000'), '0.00%', '0 TWD'],
  [bought, prices('3000000', null), undefined, undefined],
  [bought, undefined, undefined, undefined],
  [{ totalVolume: '0', totalFunds: '0' }, prices('3', '3'), undefined, undefined],
])('%j at %j has changed by %s', (totals, ticker, percent, gain) => {
  const change = valueChange(totals, ticker);
  expect(change && changeText(change.percent).text).toBe(percent);
  expect(change && moneyText(change.gain, 'TWD')).toBe(gain);
});

test.each([
  ['0.003', '10000', 'BTC', 'TWD', '3,333,333 TWD'],
  ['0.003', '10000', 'BTC', 'USDC', '3,333,333.33 USDC'],
  ['4970', '500', 'QOX', 'TWD', '0.1006 TWD'],
  ['267', '500', 'XLM', 'USDT', '1.8727 USDT'],
])('%s for %s has cost, by %s/%s, %s each', (totalVolume, totalFunds, base, quote, text) => {
  const price = averagePrice({ totalVolume, totalFunds })!;
  expect(averageText(price, { baseCurrency: base, quoteCurrency: quote })).toBe(text);
});

test('there is no average before something was bought', () => {
  expect(averagePrice({ totalVolume: null, totalFunds: null })).toBeUndefined();
});

test.each([
  ['TWD', undefined, '100'],
  ['USD', '31.5', '3.17'],
  ['USDC', undefined, undefined],
])('in %s at a rate of %s an order spends at least %s', (spend, rate, least) => {
  const limits = limitsOf({ spend, rate, largest: '0.6', buyPrice: '96000.129' });
  expect(limits).toEqual({ least, most: '57600.08' });
  expect(limitsOf({ spend, rate, largest: '0.6', buyPrice: null }).most).toBeUndefined();
});

test('a market takes two currencies, and fiat a member who may trade', () => {
  const coins = ['BTC', 'USDC', 'USDT', 'DAI'];
  expect(coinsFor('USDT', coins)).toEqual(['BTC']);
  expect(coinsFor('USDC', coins)).toEqual(['BTC', 'USDT', 'DAI']);
  expect(moneyFor('BTC', 2)).toEqual(['TWD', 'USD', 'USDC', 'USDT']);
  expect(moneyFor('BTC', 1)).toEqual(['USDC', 'USDT']);
  expect(moneyFor('DAI', 1)).toEqual(['USDC']);
});

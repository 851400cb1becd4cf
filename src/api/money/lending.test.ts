import { gainOf, hasFixedGain, rateText, type Rates } from './lending';

const fixed = { interestRate: '0.055', minInterestRate: null, maxInterestRate: null };
const open = { interestRate: '0.05', minInterestRate: '0.03', maxInterestRate: '0.08' };

test.each<[Rates, string]>([
  [fixed, '5.5%'],
  [open, '3% ~ 8%'],
  [{ ...open, minInterestRate: null }, '5% ~ 8%'],
  [{ ...open, minInterestRate: undefined }, '--'],
  [Object.assign({ ...open, maxInterestRate: null }, { failedFields: ['maxInterestRate'] }), '--'],
  [{ ...open, minInterestRate: '0', maxInterestRate: '' }, '0%'],
  [{ ...open, isSettled: true }, '5%'],
  [{}, '--'],
])('the rate of %j reads %s', (rates, text) => {
  expect(rateText(rates)).toBe(text);
});

test.each([
  ['365', '0.01', 100, '0.99999999'],
  ['1', '0.05', 30, '0.00410958'],
  ['2', '0.03', 90, '0.01479452'],
  ['2', '0.05', 90, '0.02465753'],
  ['1000', '0.05', 30, '4.10958904'],
  ['0', '0.05', 30, '0.00000000'],
  ['1', undefined, 30, 'NaN'],
  ['1', '0.05', null, 'NaN'],
])('%s at %s over %s days gain %s', (amount, rate, days, gain) => {
  expect(gainOf(amount, rate, days).toFixed(8)).toBe(gain);
});

test('only a DeFi product keeps its gain open', () => {
  const kinds = [{ type: 'lending' }, { type: 'defi' }, { type: 'defi', isSettled: true }];
  expect(kinds.map(hasFixedGain)).toEqual([true, false, true]);
});

import { numberOf } from './portfolio';
import { calculateROI, calculateTotalROI } from './returns';

const btc = { currency: 'BTC', fiat: 'TWD', amount: '2', avgCost: '100', price: '110', rate: '1' };

test.each([
  ['a gain', {}, '200', '20', '+10.00%', '≈NT$ 100'],
  ['a loss', { price: '96.9' }, '200', '-6.2', '-3.10%', '≈NT$ 100'],
  ['half a hundredth', { price: '100.005' }, '200', '0.01', '+0.01%', '≈NT$ 100'],
  ['a hundredfold', { price: '10100' }, '200', '20000', '+10000.00%', '≈NT$ 100'],
  ['more than that', { price: '10101' }, '200', '20002', '> 10,000%', '≈NT$ 100'],
  ['a gift', { avgCost: '0' }, '0', '220', '∞ %', '≈NT$ 0'],
  [
    'the other fiat',
    { fiat: 'USD', price: '4', rate: '32', currency: 'SOL' },
    '6.25',
    '1.75',
    '+28.00%',
    '≈US$ 3.13',
  ],
  ['nothing held', { amount: '0' }, '0', '0', ' - - ', ' - - '],
  ['a fiat', { currency: 'USD' }, '0', '0', ' - - ', ' - - '],
  ['no market', { price: '0' }, '0', '0', ' - - ', ' - - '],
  ['no price yet', { price: '' }, undefined, undefined, ' - - ', ' - - '],
  ['no rate yet', { fiat: 'USD', rate: '0' }, undefined, undefined, ' - - ', ' - - '],
  ['a cost that nobody knows', { avgCost: null }, undefined, undefined, ' - - ', ' - - '],
])('%s', (_, changes, cost, profit, roi, avgCostDisplay) => {
  const { amount, price, rate, ...position } = { ...btc, ...changes };
  const [held, unitPrice, unitRate] = [amount, price, rate].map(numberOf);
  const numbers = { amount: held!, price: unitPrice!, rate: unitRate! };
  expect(calculateROI({ ...position, ...numbers } as never)).toEqual({
    cost,
    profit,
    roi,
    avgCostDisplay,
  });
});

test.each([
  ['200', '250', '+25.00%', '50.00000000'],
  ['200', '150.123456789', '-24.94%', '-49.87654321'],
  ['0', '5', '∞ %', '5.00000000'],
  ['0', '0', ' - - ', '0.00000000'],
])('what cost %s and is worth %s has earned %s', (cost, value, totalROI, totalProfit) => {
  expect(calculateTotalROI(cost, value)).toEqual({ totalROI, totalProfit });
});

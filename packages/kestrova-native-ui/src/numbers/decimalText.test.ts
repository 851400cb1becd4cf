import {
  ceilN,
  floorN,
  formatDecimal,
  getFractionDigits,
  readNumber,
  removeTrailingZeros,
} from './decimalText';

test('rounding goes one way, also below zero, and never writes an exponent', () => {
  const rows: [string | number, number, string, string][] = [
    ['1.239', 2, '1.23', '1.24'],
    ['1.231', 2, '1.23', '1.24'],
    ['-1.231', 2, '-1.24', '-1.23'],
    [5, 2, '5', '5'],
    [0.00000005, 8, '0.00000005', '0.00000005'],
    ['0.000000001', 8, '0', '0.00000001'],
    [
      '123456789012345678901234567890.129',
      2,
      '123456789012345678901234567890.12',
      '123456789012345678901234567890.13',
    ],
  ];
  for (const [x, n, floor, ceil] of rows)
    expect([floorN(x, n), ceilN(x, n)]).toEqual([floor, ceil]);
});

test.each([
  ['12.345', 3, '12.345'],
  ['1.500', 3, '1.5'],
  ['10.00', 2, '10'],
  ['12.', 0, '12'],
  ['100', 0, '100'],
  ['0.0', 1, '0'],
])('the decimals of %s', (text, digits, short) => {
  expect([getFractionDigits(text), removeTrailingZeros(text)]).toEqual([digits, short]);
});

test.each([
  ['12.5abc', '12.5'],
  ['1,234', '1'],
  ['  -.5', '-0.5'],
  ['+3.', '3'],
  ['1e-7', '0.0000001'],
  ['98765432109876543210.123456789', '98765432109876543210.123456789'],
  ['******', undefined],
  [' - -', undefined],
  ['', undefined],
  [null, undefined],
  ['1e999999999', undefined],
])('reads %j as %j', (text, number) => {
  expect(readNumber(text)?.toString()).toBe(number);
});

test.each([
  ['1234567.891', 2, '1,234,567.89'],
  ['1234.5', 0, '1,235'],
  ['1.005', 2, '1.01'],
  ['-2.5', 0, '-3'],
  ['-0.001', 2, '0'],
  ['10', 2, '10'],
  ['98765432109876543210.12', 2, '98,765,432,109,876,543,210.12'],
])('shows %s with %i decimals as %s', (x, decimals, shown) => {
  expect(formatDecimal(x, decimals)).toBe(shown);
});

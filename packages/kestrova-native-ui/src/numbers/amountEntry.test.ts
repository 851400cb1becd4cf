import { showSnackBar } from '../feedback/SnackBar';
import { amountAfterEdit, amountAfterKey, amountEntry } from './amountEntry';

jest.mock('../feedback/SnackBar', () => ({ showSnackBar: jest.fn() }));

const USD = { precision: 2, maxDigits: 12 };
const TWD = { precision: 0, maxDigits: 12 };
const BTC = { precision: 8, maxDigits: 12 };
const ALERT = { precision: 2, maxDigits: 15, allowEmpty: true };

test.each([
  ['0', '5', USD, '5'],
  ['0', '0', USD, '0'],
  ['0', '.', USD, '0.'],
  ['5', ',', USD, '5.'],
  ['5.', '.', USD, '5.'],
  ['1.23', '4', USD, '1.23'],
  ['12345678901.2', '3', USD, '12345678901.2'],
  ['5', 'delete', USD, '0'],
  ['0.', 'Backspace', USD, '0'],
  ['1234567890123.45', 'delete', USD, '1234567890123.4'],
  ['12', '3.4', USD, '123.4'],
  ['1.2', '3.4', USD, '1.2'],
  ['0', '007', USD, '7'],
  ['0', '1,234.5', USD, '1234.5'],
  ['0', '1,234', TWD, '1234'],
  ['0', '1,000.00', TWD, '1000.'],
  ['1000.', '0', TWD, '1000.'],
  ['1000.', 'delete', TWD, '1000'],
  ['0', '1,000.50', TWD, '0'],
  ['0', '1.000,00', TWD, '0'],
  ['0', '1,000.500', USD, '1000.50'],
  ['0', '3,4', USD, '3.4'],
  ['0', '0,123', BTC, '0.123'],
  ['0', '1,234,56', BTC, '0'],
  ['0', 'NT$ 1,234.5', BTC, '1234.5'],
  ['12', 'a', USD, null],
  ['1000', '.', TWD, '1000.'],
  ['1000.', '5', TWD, '1000.'],
  ['0', '1000.5', TWD, '0'],
  ['1', ',', TWD, '1'],
  ['5', 'delete', ALERT, ''],
  ['', '.', ALERT, '0.'],
  ['1,234', '5', ALERT, '12345'],
])('%j and the key %j with %j give %j', (amount, key, rule, next) => {
  expect(amountAfterKey(amount, key, rule)).toBe(next);
});

test.each([
  ['typed at the end', '12', '123', '123'],
  ['typed in front', '12', '912', '912'],
  ['one replaced in place', '12', '13', '13'],
  ['one deleted in the middle', '1234', '134', '134'],
  ['everything deleted', '1234', '', '0'],
  ['a point typed over everything', '50', '.', '0.'],
  ['an amount pasted over everything', '50', '1,250 TWD', '1250'],
  ['an amount with more decimals', '50', '1.234', '50'],
  ['typed on a Chinese keyboard', '1', '１。５', '1.5'],
  ['a negative amount', '50', '-5', null],
  ['an exponent', '50', '1.5e3', null],
  ['a letter typed over everything', '100', 'a', null],
  ['a decimal of a conversion deleted', '1.23456', '1.2345', '1.2345'],
])('a text field: %s', (_, amount, edited, next) => {
  expect(amountAfterEdit(amount, edited, USD)).toBe(next);
});

test('an entry reports what changes and tells the user about a wrong key', () => {
  const onChange = jest.fn();
  const entry = amountEntry({ ...USD, amount: '1.23', onChange, wrongInputMessage: 'Wrong' });
  entry.pressKey('4');
  entry.editText('1.2');
  expect(onChange.mock.calls).toEqual([['1.2']]);
  expect(showSnackBar).not.toHaveBeenCalled();
  entry.pressKey('a');
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(showSnackBar).toHaveBeenCalledWith('Wrong', { status: 'error' });
});

import { showSnackBar } from '../feedback/SnackBar';
import { getFractionDigits } from './decimalText';

type AmountRule = {
  /** The decimals of the unit being typed. */
  precision: number;
  /** The most digits, those before and after the point together. */
  maxDigits?: number;
  /** Whether deleting the last digit leaves an empty amount in place of 0. */
  allowEmpty?: boolean;
};

/** Figures, which may be copied together with their currency: "NT$ 1,250", "1,250 TWD". */
const AMOUNT = /^(?:[A-Z]*\$|[A-Z]{2,})?\s*([\d.,]*)\s*(?:[A-Z]{2,}|元)?$/;

const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;

/** The figures of a text, with a point if any; undefined when the text is no amount. */
function readFigures(text: string, precision: number) {
  // Chinese keyboards type wide digits, and a full stop of their own.
  const copied = AMOUNT.exec(text.normalize('NFKC').replaceAll('。', '.').trim())?.[1];
  // Banks write "1,000.00" also where there are no decimals. The point stays: see `fits`.
  const figures = copied?.replace(new RegExp(`(\\.\\d{${precision}})0+$`), '$1');
  // Keyboards of some locales type a decimal comma; the commas of a pasted amount group its thousands, as does any comma
  // where there are no decimals.
  return figures?.replaceAll(',', precision === 0 || GROUPED.test(figures) ? '' : '.');
}

const tidy = (figures: string, { allowEmpty }: AmountRule) =>
  figures.replace(/^0+(?=\d)/, '').replace(/^\./, '0.') || (allowEmpty ? '' : '0');

const countDigits = (amount: string) => amount.replace('.', '').length;

/** What an amount has already may stay, such as the many decimals of a conversion, so that it can be deleted bit by bit. */
const fits = (next: string, amount: string, { precision, maxDigits = Infinity }: AmountRule) =>
  // A point stands also where no digit may follow: without it, the next one would count ten times as much.
  /^\d*\.?\d*$/.test(next) &&
  getFractionDigits(next) <= Math.max(precision, getFractionDigits(amount)) &&
  countDigits(next) <= Math.max(maxDigits, countDigits(amount));

/**
 * What an edit in a text field makes of an amount, given the whole text after it: the old amount when the new one breaks
 * the rule; null when the text is no amount.
 */
export function amountAfterEdit(amount: string, edited: string, rule: AmountRule) {
  const figures = readFigures(edited, rule.precision);
  if (figures === undefined) return null;
  const next = tidy(figures, rule);
  return fits(next, amount, rule) ? next : amount;
}

/** What a key of a keypad makes of an amount. */
export function amountAfterKey(amount: string, key: string, rule: AmountRule) {
  const plain = amount.replaceAll(',', '');
  if (key === 'delete' || key === 'Backspace') return tidy(plain.slice(0, -1), rule);
  return amountAfterEdit(amount, (plain === '0' ? '' : plain) + key, rule);
}

type AmountEntry = AmountRule & {
  amount: string;
  onChange: (amount: string) => void;
  wrongInputMessage: string;
};

/** The handlers of an amount entry: `pressKey` for a keypad, `editText` for a text field. */
export function amountEntry({ amount, onChange, wrongInputMessage, ...rule }: AmountEntry) {
  const take = (next: string | null) => {
    if (next === null) showSnackBar(wrongInputMessage, { status: 'error' });
    else if (next !== amount) onChange(next);
  };
  return {
    pressKey: (key: string) => take(amountAfterKey(amount, key, rule)),
    editText: (text: string) => take(amountAfterEdit(amount, text, rule)),
  };
}

/** A half-typed amount ends with a point, which the server wouldn't take. */
export const trimPoint = (amount: string) => amount.replace(/\.$/, '');

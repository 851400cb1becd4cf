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

const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(?![\d,])/;

/** Keyboards of some locales type a decimal comma; the commas of a pasted amount group its thousands. */
function readTyped(text: string) {
  const figures = text.replace(/[^\d.,]/g, '');
  return figures.replaceAll(',', GROUPED.test(figures) ? '' : '.');
}

const tidy = (amount: string, { allowEmpty }: AmountRule) =>
  amount.replace(/^0+(?=\d)/, '') || (allowEmpty ? '' : '0');

function fits(amount: string, { precision, maxDigits = Infinity }: AmountRule) {
  const points = amount.split('.').length - 1;
  return (
    points <= (precision > 0 ? 1 : 0) &&
    getFractionDigits(amount) <= precision &&
    amount.length - points <= maxDigits
  );
}

/** The new amount, or the old one when the new one breaks the rule; null when nothing of an amount was typed. */
function accept(start: string, typed: string, rule: AmountRule, amount: string) {
  const digits = readTyped(typed);
  if (!digits) return null;
  const next = tidy(start + digits, rule);
  return fits(next, rule) ? next : amount;
}

/** What a key makes of an amount; null for a key that can't belong to one. A paste is a key of several characters. */
export function amountAfterKey(amount: string, key: string, rule: AmountRule) {
  const plain = amount.replaceAll(',', '');
  if (key === 'delete' || key === 'Backspace') return tidy(plain.slice(0, -1), rule);
  return accept(plain || '0', key, rule, amount);
}

/**
 * What an edit in a text field makes of the amount that the field shows. Typing works at the end only, as on a keypad;
 * what was deleted is gone from the amount, wherever it stood, so that the field never keeps digits that the user has
 * removed.
 */
export function amountAfterEdit(shown: string, edited: string, rule: AmountRule) {
  if (shown.startsWith(edited)) return tidy(edited, rule);
  if (edited.startsWith(shown)) return amountAfterKey(shown, edited.slice(shown.length), rule);
  if (edited.length > shown.length) return shown;
  if (edited.length === shown.length && shown.length > 1) return null;
  return accept('', edited, rule, shown);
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

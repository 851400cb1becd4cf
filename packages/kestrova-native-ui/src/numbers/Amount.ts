import { BigNumber } from './decimal';
import { formatDecimal } from './decimalText';

/** Without a price there is nothing to convert by: the other side is then 0, never a text that is no amount. */
const converted = (value: BigNumber) => (value.isFinite() ? value.toString() : '0');

/**
 * An amount of money or crypto as decimal text, or NaN while it isn't known. It never changes: every operation gives a
 * new one.
 */
export class Amount {
  readonly value: string;
  readonly currency: string;
  /** The decimals of the unit. Conversions keep all digits; who shows or sends them rounds. */
  readonly precision: number;

  constructor(value: string, currency: string, precision: number) {
    // An entry that may be empty gives an empty text.
    this.value = value || '0';
    this.currency = currency;
    this.precision = precision;
  }

  clone() {
    return new Amount(this.value, this.currency, this.precision);
  }

  /** This amount of the quote currency in the base currency; the price is quote units per base unit. */
  toBase(currency: string, price: BigNumber.Value, precision: number) {
    return new Amount(converted(new BigNumber(this.value).div(price)), currency, precision);
  }

  toQuote(currency: string, price: BigNumber.Value, precision: number) {
    return new Amount(converted(new BigNumber(this.value).times(price)), currency, precision);
  }

  toString() {
    return formatDecimal(this.value, this.precision);
  }

  /** As `toString`, for an amount that is still being typed. */
  toInputString() {
    return this.toString() + (this.value.endsWith('.') ? '.' : '');
  }

  toStringWithUnit() {
    return `${this.toString()} ${this.currency}`;
  }
}

import { Amount } from '../numbers/Amount';
import { ceilN, floorN } from '../numbers/decimalText';

/** What is traded for what, and how each of them is written. */
export type Pair = {
  base: string;
  quote: string;
  basePrecision: number;
  quotePrecision: number;
  /** Quote units per base unit. */
  price: string;
  isBuyOrSend: boolean;
};

/**
 * An amount of either unit in both: exactly, to go on computing with, and rounded to what can be traded. Whoever buys
 * gets base units rounded down and pays quote units rounded up; whoever sells gives and gets the other way round.
 */
export function bothSides(given: Amount, pair: Pair) {
  const { base, quote, basePrecision, quotePrecision, price, isBuyOrSend } = pair;
  const baseAmount = given.currency === base ? given : given.toBase(base, price, basePrecision);
  const quoteAmount =
    given.currency === quote ? given : given.toQuote(quote, price, quotePrecision);
  const [roundBase, roundQuote] = isBuyOrSend ? [floorN, ceilN] : [ceilN, floorN];
  return {
    baseAmount,
    quoteAmount,
    roundedBase: new Amount(roundBase(baseAmount.value, basePrecision), base, basePrecision),
    roundedQuote: new Amount(roundQuote(quoteAmount.value, quotePrecision), quote, quotePrecision),
  };
}

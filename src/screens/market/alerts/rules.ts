import { BigNumber, readNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, fiatPrecision, toNumberString, type FiatCurrency } from '@/api/currency';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';

/** The price that an alert watches. */
export type Side = 'BUY' | 'SELL';

/** How far from today's price people set their alerts, in percent: they buy lower and sell higher. */
export const PRESETS = {
  BUY: [-20, -15, -10, -5, -3],
  SELL: [3, 5, 10, 15, 20],
} as const;

/** A price as the server tells it, in the decimals that its market has; nothing when it isn't known. */
export const readPrice = (price: string | null | undefined, code: string, fiat: FiatCurrency) =>
  readNumber(price)?.toFixed(fiatPrecision(code, fiat));

export const presetPrice = (price: string, percent: number, code: string, fiat: FiatCurrency) =>
  toNumberString(
    new BigNumber(price)
      .times(100 + percent)
      .div(100)
      .toFixed(),
    code,
    fiat,
  );

type Entry = { text: string; current?: string; isNew: boolean };

/**
 * The price to set; empty while there is none to set. A new alert at 0 is one at today's price.
 */
export function priceToSet({ text, current = '', isNew }: Entry, code: string, fiat: FiatCurrency) {
  const price = toNumberString(isNew && text === '0' ? current : text, code, fiat);
  return new BigNumber(price).gt(0) ? price : '';
}

/** A price with the sign of its fiat, as it stands. */
export const showPrice = (price: string | null | undefined, fiat: FiatCurrency) =>
  `${FIAT_CURRENCY[fiat].dollarSymbol} ${readNumber(price)?.toFormat() ?? LOADING_PLACEHOLDER}`;

/** What was paid for a coin on average, in the fiat; nothing without a cost or, in USD, before its rate is known. */
export function averageCost(
  cost: string | null | undefined,
  rate: BigNumber | undefined,
  code: string,
  fiat: FiatCurrency,
) {
  const inTwd = readNumber(cost);
  const inFiat = fiat === 'TWD' ? inTwd : rate && inTwd?.div(rate);
  return inFiat?.gt(0) ? inFiat.toFormat(fiatPrecision(code, fiat)) : undefined;
}

import { BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, isFiat, type FiatCurrency } from './fiat';

/** The most decimals of any amount. */
export const MAXIMUM_PRECISION = 8;

/** The quote currencies that a market may have. */
export const SUPPORT_QUOTE_CURRENCIES = ['TWD', 'USDC', 'USDT', 'USD'] as const;

/** Coins without a market quoted in USDT. */
const UNSUPPORT_USDT_MARKET = ['USDC', 'DAI'];

export const hasMarket = (base: string, quote: string) =>
  base !== quote && !(quote === 'USDT' && UNSUPPORT_USDT_MARKET.includes(base));

/** Decimals of coins' prices, by the quote currency of their market. */
const PRICE_PRECISION = {
  TWD: FIAT_CURRENCY.TWD.currencyPrecision,
  USDC: FIAT_CURRENCY.USD.currencyPrecision,
  USDT: FIAT_CURRENCY.USD.currencyPrecision,
  USD: FIAT_CURRENCY.USD.currencyPrecision,
};

/** Decimals of a coin's price in one market. */
export const pricePrecisionOf = (base: string, quote: string) =>
  PRICE_PRECISION[quote as keyof typeof PRICE_PRECISION]?.[base] ?? MAXIMUM_PRECISION;

/** Decimals of a currency's price in a fiat. */
export const fiatPrecision = (code: string, fiat: FiatCurrency) =>
  FIAT_CURRENCY[fiat].currencyPrecision[code.toUpperCase()] ?? 0;

/** Decimals of an amount to trade. */
export const tradePrecision = (code: string) =>
  isFiat(code) ? FIAT_CURRENCY[code].precision : MAXIMUM_PRECISION;

/** The key of a coin's live price: btctwd. */
export const priceKey = (code: string, fiat: FiatCurrency) =>
  code.toLowerCase() + FIAT_CURRENCY[fiat].market;

/** A typed or grouped price as a plain number, with the decimals that its currency takes. */
export function toNumberString(text: string, code: string | undefined, fiat: FiatCurrency) {
  const plain = text.replaceAll(',', '');
  if (!plain || !code) return plain;
  return new BigNumber(plain).decimalPlaces(fiatPrecision(code, fiat)).toFixed();
}

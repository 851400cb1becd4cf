import type { FiatCurrency } from '../records/records';
import { DISPLAY_CURRENCY_WITH_USD_PRECISION, TWD_PRICE_PRECISION } from './currencies';

export type { FiatCurrency };

export const FIAT_CURRENCY_TWD = 'TWD';
export const FIAT_CURRENCY_USD = 'USD';
export const DEFAULT_FIAT_CURRENCY = FIAT_CURRENCY_TWD;

/** The fiats in which the app shows amounts and prices. */
export const FIAT_CURRENCY = {
  TWD: {
    value: FIAT_CURRENCY_TWD,
    symbol: 'NTD',
    dollarSymbol: 'NT$',
    market: 'twd',
    capitalMarket: 'TWD',
    precision: 0,
    currencyPrecision: TWD_PRICE_PRECISION,
    /** The fiat whose market closes for a while after a trade in this one. */
    restrictCurrency: FIAT_CURRENCY_USD,
  },
  USD: {
    value: FIAT_CURRENCY_USD,
    symbol: 'USD',
    dollarSymbol: 'US$',
    market: 'usd',
    capitalMarket: 'USD',
    precision: 2,
    currencyPrecision: DISPLAY_CURRENCY_WITH_USD_PRECISION,
    restrictCurrency: FIAT_CURRENCY_TWD,
  },
} as const;

export const isFiat = (code: string): code is FiatCurrency => Object.hasOwn(FIAT_CURRENCY, code);

/** Decimals of fiat amounts. */
export const DISPLAY_PRICE_PRECISION = {
  TWD: FIAT_CURRENCY.TWD.precision,
  USD: FIAT_CURRENCY.USD.precision,
};

import { BigNumber, readNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, fiatPrecision, type FiatCurrency } from '../currency';
import { PAYMENT_METHOD } from '../money/orders';
import { fieldsOf, listOf, textOf, type Fields } from './fields';

/** A market's prices as decimal text, each unknown until the stream has told it. */
export type StreamPrice = {
  /** The change over 24 hours as a fraction. */
  dailyChange?: string;
  sellPrice?: string;
  bestBuyPrice?: string;
  avgPrice?: string;
  currency?: string;
};

/** The prices by market: the coin and its fiat in lower case, such as btctwd. */
export type PriceMap = Readonly<Record<string, StreamPrice>>;

/** The coin and the fiat of a market's name. */
const MARKET = /^(.+)(usdt|usdc|twd|usd)$/;

/** Nobody trades for nothing: a price of 0 says that there is none. */
const readPrice = (value: unknown) => {
  const price = readNumber(textOf(value));
  return price?.gt(0) ? price.toFixed() : undefined;
};

/** The mean of the sides that are there. */
function average(sides: (string | undefined)[], decimals: number) {
  const known = sides.filter((price) => price !== undefined);
  if (known.length === 0) return undefined;
  return BigNumber.sum(...known)
    .div(known.length)
    .toFixed(decimals);
}

/** A market as the stream tells it, under its name; nothing when that names none. */
export function readMarket({ M, dc, pr }: Fields): [market: string, price: StreamPrice][] {
  const market = textOf(M) ?? '';
  const [, currency, quote] = MARKET.exec(market) ?? [];
  if (!currency) return [];
  const { ask, bid } = fieldsOf(pr);
  const offer = listOf(ask)
    .map(fieldsOf)
    .find(({ type }) => type === PAYMENT_METHOD.TWD_BALANCE);
  const sellPrice = readPrice(bid);
  const bestBuyPrice = readPrice(offer?.price);
  const fiat: FiatCurrency = quote === FIAT_CURRENCY.TWD.market ? 'TWD' : 'USD';
  const avgPrice = average([bestBuyPrice, sellPrice], fiatPrecision(currency, fiat));
  const dailyChange = readNumber(textOf(dc))?.toFixed();
  return [[market, { dailyChange, sellPrice, bestBuyPrice, avgPrice, currency }]];
}

const rate = (price: string): StreamPrice => ({
  sellPrice: price,
  bestBuyPrice: price,
  avgPrice: price,
});

/** The index price of one USD in TWD, both ways. */
export function readRate(value: unknown): PriceMap {
  const usdInTwd = readPrice(value);
  return usdInTwd
    ? {
        [`usd${FIAT_CURRENCY.TWD.market}`]: rate(usdInTwd),
        [`twd${FIAT_CURRENCY.USD.market}`]: rate(new BigNumber(1).div(usdInTwd).toFixed()),
      }
    : {};
}

import { BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, fiatPrecision, type FiatCurrency } from '../currency';
import { PAYMENT_METHOD } from '../money/orders';

export type StreamPrice = {
  /** False until the stream has delivered the market. */
  isLoaded: boolean;
  timestamp?: number;
  /** The change over 24 hours as a fraction. */
  dailyChange: string;
  sellPrice: string;
  buyPrices: BuyPrice[];
  bestBuyPrice: string;
  avgPrice: string;
  currency?: string;
};

type BuyPrice = { type: string; price: string };

/** A market as the stream tells it. */
export type PriceItem = {
  M: string;
  T?: number;
  dc?: string;
  pr?: { ask?: BuyPrice[]; bid?: string };
};

/** The prices by market: the coin and its fiat in lower case, such as btctwd. */
export type PriceMap = Readonly<Record<string, StreamPrice>>;

export const NOT_LOADED: StreamPrice = {
  isLoaded: false,
  dailyChange: '0',
  sellPrice: '0',
  buyPrices: [],
  bestBuyPrice: '0',
  avgPrice: '0',
};

/** The coin and the fiat of a market's name. */
function split(market: string): [coin: string, fiat: FiatCurrency] {
  const [, coin = '', quote] = /^(.*)(usdt|usdc|twd|usd)$/.exec(market) ?? [];
  return [coin, quote === FIAT_CURRENCY.TWD.market ? 'TWD' : 'USD'];
}

export function formatPrice({ M, T, dc = '0', pr }: PriceItem): StreamPrice {
  const [currency, fiat] = split(M);
  const buyPrices = pr?.ask ?? [];
  const sellPrice = pr?.bid ?? '0';
  const bestBuyPrice =
    buyPrices.find(({ type }) => type === PAYMENT_METHOD.TWD_BALANCE)?.price ?? '0';
  return {
    isLoaded: true,
    timestamp: T,
    dailyChange: dc,
    sellPrice,
    buyPrices,
    bestBuyPrice,
    avgPrice: new BigNumber(bestBuyPrice)
      .plus(sellPrice)
      .div(2)
      .toFixed(fiatPrecision(currency, fiat)),
    currency,
  };
}

const rate = (price: string, timestamp?: number): StreamPrice => ({
  ...NOT_LOADED,
  isLoaded: true,
  timestamp,
  sellPrice: price,
  bestBuyPrice: price,
  avgPrice: price,
});

/** The index price of one USD in TWD, both ways. */
export const ratePrices = (usdInTwd: string, timestamp?: number): PriceMap => ({
  [`usd${FIAT_CURRENCY.TWD.market}`]: rate(usdInTwd, timestamp),
  [`twd${FIAT_CURRENCY.USD.market}`]: rate(new BigNumber(1).div(usdInTwd).toFixed(), timestamp),
});

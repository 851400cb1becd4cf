import { TEN_SECONDS } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { ifComplete, ifKnown, type PartialResult } from '../client/partialResultLink';
import { DEFAULT_FIAT_CURRENCY } from '../currency';
import { AMOUNT, graphql, type ResultOf } from '../graphql';
import { usePollingQuery } from '../operations/usePollingQuery';
import { useAuth } from '../records/session';
import type { OrderSide } from './orders';

const GET_MARKET = graphql(
  `
    query MarketTicker_GetMarket(
      $currency: CryptoCurrency!
      $quoteCurrency: AllCurrency
      $isBuy: Boolean!
    ) {
      market(currency: $currency, quoteCurrency: $quoteCurrency) {
        minBuyAmount @include(if: $isBuy) {
          ...Amount
        }
        minSellAmount @skip(if: $isBuy) {
          ...Amount
        }
        maxBuyAmount @include(if: $isBuy) {
          ...Amount
        }
        maxSellAmount @skip(if: $isBuy) {
          ...Amount
        }
      }
    }
  `,
  [AMOUNT],
);

const GET_TICKER = graphql(`
  query MarketTicker_GetTickerAssetTradeLimit(
    $currency: CryptoCurrency!
    $quoteCurrency: AllCurrency
    $balanceCurrency: CryptoCurrency!
  ) {
    ticker(currency: $currency, quoteCurrency: $quoteCurrency) {
      buyPrice
      buyPriceByType {
        paymentType
        price
      }
      sellPrice
    }
    me {
      asset(currency: $balanceCurrency) {
        currency
        balance
      }
    }
  }
`);

export type Market = PartialResult<ResultOf<typeof GET_MARKET>>['market'];
export type Ticker = PartialResult<ResultOf<typeof GET_TICKER>>['ticker'];

type MarketTickerOptions = {
  /** The side to fetch limits for; none without it. */
  side?: OrderSide;
  currency: string;
  quoteCurrency?: string;
  /** The coin whose balance comes with the prices. */
  balanceCurrency: string;
};

/** What a form to trade needs to know of a market: its limits, and every ten seconds its prices and a balance. */
export function useMarketTicker({
  side,
  currency,
  quoteCurrency = DEFAULT_FIAT_CURRENCY,
  balanceCurrency,
}: MarketTickerOptions) {
  const { isAuth } = useAuth();
  const limits = usePollingQuery(GET_MARKET, {
    variables: { currency, quoteCurrency, isBuy: side === 'buy' },
    skip: !isAuth || !side,
    allowPartial: true,
  });
  const prices = usePollingQuery(GET_TICKER, {
    variables: { currency, quoteCurrency, balanceCurrency },
    skip: !isAuth,
    pollInterval: TEN_SECONDS,
    // The cache would put the price of an earlier visit, however old, in the place of one that fails.
    fetchPolicy: 'no-cache',
    allowPartial: true,
  });

  // A balance that fails closes nothing, as the server checks it anyway: the last one of this page stays.
  const latest = ifKnown(prices.data?.me?.asset, 'balance');
  const [held, hold] = useState({ balanceCurrency, asset: latest });
  const isHeld = held.balanceCurrency === balanceCurrency;
  if (latest !== undefined && !(isHeld && latest === held.asset)) {
    hold({ balanceCurrency, asset: latest });
  }

  // The limits are fetched once. If they failed or came in part, they are retried when the next prices come.
  const askForLimits = useEffectEvent(() => {
    if (side && !limits.loading && !ifComplete(limits.data)?.market) void limits.refetch();
  });
  useEffect(() => {
    if (prices.data) askForLimits();
  }, [prices.data]);

  return {
    market: limits.data?.market,
    ticker: prices.data?.ticker,
    asset: latest === undefined && isHeld ? held.asset : latest,
    error: limits.error ?? prices.error,
    loading: prices.loading,
    refetch: prices.refetch,
  };
}

import { useImmediateIntervalForeground } from 'kestrova-native-ui';
import { useState } from 'react';
import type { FiatCurrency } from '../currency';
import type { PriceMap } from '../stream/prices';
import { useStream } from '../stream/StreamProvider';
import { hasPrices } from './portfolio';

const UNTIL_THEY_COME = 1000;

/** All prices for sums over many coins, which need not follow every change: a new look at every interval. */
export function usePrices(fiat: FiatCurrency, interval: number) {
  const { getPrices } = useStream();
  const [prices, setPrices] = useState<PriceMap>({});
  useImmediateIntervalForeground(
    () => setPrices(getPrices()),
    hasPrices(prices, fiat) ? interval : UNTIL_THEY_COME,
  );
  return prices;
}

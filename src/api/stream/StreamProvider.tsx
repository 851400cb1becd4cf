import {
  createContext,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { AppState, Platform } from 'react-native';
import { graphQLClient } from '../client/client';
import { refetchFailedQueries } from '../client/refetch';
import { DEFAULT_FIAT_CURRENCY, priceKey, type FiatCurrency } from '../currency';
import { SIMPLE_USER_QUERY } from '../profile/operations';
import { getRecord, useRecord } from '../records/records';
import type { StreamPrice } from './prices';
import { Stream } from './Stream';
import { useValue } from './Value';

/** Hands out the stream, never its prices: whoever holds the context isn't drawn again when they change. */
const StreamDataContext = createContext<Stream | undefined>(undefined);

export function useStream() {
  const stream = use(StreamDataContext);
  if (!stream) throw new Error('A StreamDataProvider has to stand around this component');
  return stream;
}

/** Any question renews a token that has run out, or ends the session. */
const checkSession = () =>
  void graphQLClient.query({ query: SIMPLE_USER_QUERY, fetchPolicy: 'network-only' });

function openStream() {
  const { accessToken } = getRecord('auth');
  const { fiatCurrency } = getRecord('preference');
  return new Stream(
    { accessToken, fiatCurrency },
    { onReturn: refetchFailedQueries, onRefused: checkSession },
  );
}

let started: Stream | undefined;

/** Connects while the rest of the app is still loading, so that its first screen opens with prices. */
export function startStream() {
  started = openStream();
  started.connection.connect();
}

/** Keeps the stream connected while the app is in the foreground, for whoever is signed in. */
export function StreamDataProvider({ children }: { children: ReactNode }) {
  const { account, accessToken } = useRecord('auth');
  const isAuth = accessToken !== '';
  const { fiatCurrency } = useRecord('preference');
  const [stream] = useState(() => started ?? openStream());

  useEffect(() => {
    stream.connection.connect();
    const subscription = AppState.addEventListener('change', (state) => {
      stream.connection.setActive(state === 'active');
      if (state === 'background' && Platform.OS !== 'web') stream.connection.close();
    });
    return () => {
      subscription.remove();
      stream.connection.dispose();
    };
  }, [stream]);

  useEffect(() => {
    stream.connection.setUser({ accessToken, fiatCurrency });
  }, [stream, accessToken, fiatCurrency]);

  // An order is its member's alone; a renewed token changes nothing about it.
  useEffect(() => () => stream.pendingBuyOrder.set({}), [stream, account, isAuth]);

  return <StreamDataContext value={stream}>{children}</StreamDataContext>;
}

const UNKNOWN: StreamPrice = {};

/** The live price of one market. Its reader is drawn again when that price changes, and for no other. */
export function useStreamPrice(currency = '', fiat: FiatCurrency = DEFAULT_FIAT_CURRENCY) {
  const { prices } = useStream();
  const market = priceKey(currency, fiat);
  return useSyncExternalStore(
    (listener) => prices.subscribe(market, listener),
    () => prices.get(market) ?? UNKNOWN,
  );
}

export const useStreamPendingOrder = () => useValue(useStream().pendingBuyOrder);

export const useIsRefreshing = () => useValue(useStream().isRefreshing);

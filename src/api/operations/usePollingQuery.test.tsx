import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { graphQLClient } from '../client/client';
import { serve } from '../client/testServer';
import { graphql } from '../graphql';
import { usePollingQuery } from './usePollingQuery';

const TIME = graphql(`
  query Time {
    timestamp
  }
`);

const PRICE = graphql(`
  query Price($currency: CryptoCurrency!) {
    ticker(currency: $currency) {
      price
    }
  }
`);

jest.spyOn(console, 'warn').mockReturnValue(undefined);

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('asks at its interval while the app is in use, and at once when it comes back', async () => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  const turn = (state: AppStateStatus) =>
    act(async () => {
      AppState.currentState = state;
      listeners.forEach((listener) => listener(state));
      await jest.advanceTimersByTimeAsync(10);
    });
  const requests = serve(() => ({ data: { timestamp: 1 } }));
  const asked = () => requests.splice(0).length;

  const { rerender } = await renderHook(
    ({ skip }: { skip: boolean }) => usePollingQuery(TIME, { pollInterval: 1000, skip }),
    { wrapper, initialProps: { skip: true } },
  );
  await pass(3000);
  expect(asked()).toBe(0);
  await rerender({ skip: false });
  await pass(2500);
  expect(asked()).toBe(3);

  await turn('background');
  await pass(5000);
  expect(asked()).toBe(0);
  await turn('active');
  expect(asked()).toBe(1);
});

const priced = (price: string) => ({ data: { ticker: { __typename: 'Ticker', price } } });
const refused = { data: { ticker: null }, errors: [{ message: 'Later.', path: ['ticker'] }] };

test('an answer that is lost or refused takes away nothing, and an outage is told once', async () => {
  jest.useFakeTimers();
  let answer: object | undefined;
  serve(() => answer);
  const tell = jest.fn();
  const { result, rerender } = await renderHook(
    ({ currency }: { currency: 'BTC' | 'ETH' }) => {
      const options = { variables: { currency }, pollInterval: 1000 };
      const { data, error } = usePollingQuery(PRICE, options);
      useEffect(() => {
        if (error) tell();
      }, [error]);
      return data?.ticker?.price;
    },
    { wrapper, initialProps: { currency: 'BTC' } },
  );
  const after = async (next: object | undefined) => {
    answer = next;
    await pass(10_000);
    return [result.current, tell.mock.calls.length];
  };
  expect(await after(priced('1'))).toEqual(['1', 0]);
  expect(await after(undefined)).toEqual(['1', 1]);
  expect(await after(priced('2'))).toEqual(['2', 1]);
  expect(await after(refused)).toEqual(['2', 2]);
  expect(await after({ data: { ticker: null } })).toEqual([undefined, 2]);
  await rerender({ currency: 'ETH' });
  expect(await after(undefined)).toEqual([undefined, 3]);
});

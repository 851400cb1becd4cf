import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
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
  let isReachable = true;
  const requests = serve(() => (isReachable ? { data: { timestamp: 1 } } : undefined));
  const asked = () => requests.splice(0).length;

  const { result, rerender } = await renderHook(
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
  isReachable = false;
  await turn('active');
  expect(asked()).toBe(1);
  expect(result.current.error).toBeDefined();
  isReachable = true;
  await pass(1000);
  expect(asked()).toBe(1);
  expect(result.current.data).toEqual({ timestamp: 1 });
});

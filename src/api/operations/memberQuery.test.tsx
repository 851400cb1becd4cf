import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { graphQLClient } from '../client/client';
import { serve } from '../client/testServer';
import { graphql } from '../graphql';
import { getAuth, signOut, storeAuth } from '../records/session';
import { memberQuery } from './memberQuery';

const useStakeAmount = memberQuery(
  '_StakeAmount',
  graphql(`
    query StakeAmount {
      stakeAmount
    }
  `),
  (data) => data?.stakeAmount,
);

test('what stays open asks for the next member, and never shows them what the last one saw', async () => {
  serve(({ headers: { authorization = null } }) => ({
    data: { stakeAmount: authorization },
  }));
  const seen = new Set<string>();
  storeAuth({ account: 'a', accessToken: 'a' });
  const { result } = await renderHook(
    () => {
      const { data } = useStakeAmount('Screen');
      seen.add([getAuth().account, data].join(': '));
      return data;
    },
    {
      wrapper: ({ children }) => <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>,
    },
  );
  await waitFor(() => expect(result.current).toBe('Bearer a'));
  await act(() => signOut());
  await act(() => storeAuth({ account: 'b', accessToken: 'b' }));
  await waitFor(() => expect(result.current).toBe('Bearer b'));
  expect([...seen]).toEqual(['a: ', 'a: Bearer a', ': ', 'b: ', 'b: Bearer b']);
});

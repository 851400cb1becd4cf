import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '../client/client';
import { serve } from '../client/testServer';
import { graphql } from '../graphql';
import { getAuth, signOut, storeAuth } from '../records/session';
import { memberQuery } from './memberQuery';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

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
    { wrapper },
  );
  await waitFor(() => expect(result.current).toBe('Bearer a'));
  await act(() => signOut());
  await act(() => storeAuth({ account: 'b', accessToken: 'b' }));
  await waitFor(() => expect(result.current).toBe('Bearer b'));
  expect([...seen]).toEqual(['a: ', 'a: Bearer a', ': ', 'b: ', 'b: Bearer b']);
});

const useMoney = memberQuery(
  '_Money',
  graphql(`
    query Money {
      me {
        fiatAsset(currency: TWD) {
          balance
        }
      }
      stakeAmount
    }
  `),
  ({ me, stakeAmount }) => [me?.fiatAsset?.balance ?? '0', stakeAmount ?? '0'].join(' '),
);

test('null is none, unless it failed: then it isn’t known, or stays as it was', async () => {
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  storeAuth({ account: 'c', accessToken: 'c' });
  const money = (balance: string | null, stakeAmount: string | null) => ({
    me: { __typename: 'Me', fiatAsset: balance && { __typename: 'FiatAsset', balance } },
    stakeAmount,
  });
  const failed = (...path: string[]) => [{ message: 'Later.', code: 7000, path }];
  let answer: object = { data: money(null, '5'), errors: failed('me', 'fiatAsset') };
  serve(() => answer);
  const { result } = await renderHook(() => useMoney('Screen'), {
    wrapper,
  });
  const after = async (next: object) => {
    answer = next;
    await act(() => result.current.refetch());
    return result.current.data;
  };
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.data).toBeUndefined();
  expect(await after({ data: money('1', '5') })).toBe('1 5');
  expect(await after({ data: money(null, '6'), errors: failed('me', 'fiatAsset') })).toBe('1 6');
  expect(await after({ data: money(null, null), errors: [{ message: 'Later.' }] })).toBe('1 6');
  expect(await after({ data: money(null, null) })).toBe('0 0');
});

const STAKE = graphql(`
  query Stake {
    memberMetrics {
      memberApr
      stakedAmount
    }
  }
`);
const useStake = memberQuery('_Stake', STAKE, ({ memberMetrics }) => memberMetrics);
const useAgreedStake = memberQuery('_Stake', STAKE, ({ memberMetrics }) => memberMetrics, {
  latestOnly: true,
});

test('what members agree to has nothing older in the place of what fails', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  storeAuth({ account: 'd', accessToken: 'd' });
  const metrics = { __typename: 'MemberMetrics', memberApr: '0.05', stakedAmount: '100' };
  const path = ['memberMetrics', 'memberApr'];
  const whole = { data: { memberMetrics: metrics } };
  let answer: object | undefined = whole;
  serve(() => answer);
  const { result } = await renderHook(
    () => ({ usual: useStake('Screen'), agreed: useAgreedStake('Screen') }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.agreed.data).toEqual(metrics));

  for (const failure of [
    { data: { memberMetrics: { ...metrics, memberApr: null } }, errors: [{ message: 'No', path }] },
    { data: null, errors: [{ message: 'No' }] },
    { status: 500 },
  ]) {
    answer = failure;
    await act(() => Promise.all(Object.values(result.current).map(({ refetch }) => refetch())));
    expect(result.current.usual.data).toEqual(metrics);
    expect(result.current.agreed.data).toBeUndefined();
    answer = whole;
    await act(() => result.current.agreed.refetch());
    expect(result.current.agreed.data).toEqual(metrics);
  }
});

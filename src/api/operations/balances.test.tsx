import { ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { NEVER, Observable, of } from 'rxjs';
import { graphQLClient } from '../client/client';
import { graphql } from '../graphql';
import { updateRecord } from '../records/records';
import { GET_FIAT_BALANCE, useTWDBalance, useUserFiatBalance } from './balances';
import { mutation } from './mutation';

jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('../client/client', () => {
  const apollo = jest.requireActual('@apollo/client');
  const all = { errorPolicy: 'all' };
  const defaultOptions = { query: all, watchQuery: all, mutate: all };
  const { cache } = jest.requireActual('../client/cache');
  const link = apollo.ApolloLink.empty();
  const client = new apollo.ApolloClient({ cache, link, defaultOptions });
  return { graphQLClient: client };
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const settle = () => act(() => new Promise<void>((resolve) => void setImmediate(resolve)));

/** Answers every operation with this; nothing is a server out of reach. Gives the names of what was asked. */
function serve(answer: (operation: ApolloLink.Operation) => object | undefined) {
  const asked: string[] = [];
  graphQLClient.setLink(
    new ApolloLink((operation) => {
      asked.push(operation.operationName ?? '');
      return new Observable((observer) => {
        const data = answer(operation);
        if (!data) return observer.error(new Error('offline'));
        observer.next({ data });
        observer.complete();
      });
    }),
  );
  return asked;
}

beforeEach(() => updateRecord('auth', { accessToken: 'key:secret' }));

const withdrawFiat = mutation(
  '_withdrawFiat',
  graphql(`
    mutation WithdrawFiat($withdrawFiatInput: WithdrawFiatInput!) {
      withdrawFiat(withdrawFiatInput: $withdrawFiatInput) {
        id
      }
    }
  `),
  { refetch: [GET_FIAT_BALANCE], refetchWith: () => ({ currency: 'TWD' }) },
);

test('a withdrawal draws the balance anew wherever it shows', async () => {
  let balance = '100';
  const asked = serve(({ operationType, variables }) =>
    operationType === 'mutation'
      ? { withdrawFiat: { __typename: 'Transaction', id: '1' } }
      : { me: { fiatAsset: variables.currency === 'TWD' && { balance } }, market: null },
  );
  const { result } = await renderHook(() => useTWDBalance('TradeDetailScreen'), { wrapper });
  await settle();
  expect(result.current.data).toBe('100');
  balance = '40';
  await act(() => withdrawFiat('Screen', { withdrawFiatInput: { fiat: 'TWD', funds: '60' } }));
  await settle();
  expect(result.current.data).toBe('40');
  expect(asked).toEqual([
    'TradeDetailScreen_GetFiatAsset',
    'Screen_withdrawFiat',
    'GetFiatBalance',
  ]);
});

test('a balance that is on its way since before a withdrawal is asked for again', async () => {
  const asked: (string | undefined)[] = [];
  const done = { withdrawFiat: { __typename: 'Transaction', id: '1' } };
  graphQLClient.setLink(
    new ApolloLink(({ operationName, operationType }) => {
      asked.push(operationName);
      return operationType === 'mutation' ? of({ data: done }) : NEVER;
    }),
  );
  void graphQLClient.query({
    query: GET_FIAT_BALANCE,
    variables: { currency: 'TWD' },
    fetchPolicy: 'network-only',
  });
  await withdrawFiat('Screen', { withdrawFiatInput: { fiat: 'TWD', funds: '60' } });
  expect(asked).toEqual(['GetFiatBalance', 'Screen_withdrawFiat', 'GetFiatBalance']);
});

const holding = (currency: string | null, balance: string | null) => ({
  currency,
  balance,
  locked: '0',
  avgCost: '1',
});
const simpleUser = {
  id: '1',
  accountLevel: 2,
  isActivated: true,
  usdBankAccount: null,
  lineBankAccount: null,
};

test.each([
  ['1500.00', null, { twdBalance: '1500', usdBalance: undefined }],
  ['', '0', { twdBalance: undefined, usdBalance: '0' }],
])('balances of %j TWD and %j USD', async (twd, usd, balances) => {
  serve(() => ({ me: { simpleUser, assets: [holding('TWD', twd), holding('USD', usd)] } }));
  const { result } = await renderHook(() => useUserFiatBalance('TradeScreen'), { wrapper });
  await settle();
  expect(result.current.data).toMatchObject({ ...balances, accountLevel: 2 });
});

test('a record that doesn’t tell its currency may be that of any fiat', async () => {
  serve(() => ({ me: { simpleUser, assets: [holding('TWD', '1500'), holding(null, '20')] } }));
  const { result } = await renderHook(() => useUserFiatBalance('TradeScreen'), { wrapper });
  await settle();
  expect(result.current.data).toMatchObject({ twdBalance: '1500', usdBalance: undefined });
});

test('whoever never had a fiat has no record of it, and 0', async () => {
  serve(() => ({ me: { simpleUser, assets: null, fiatAsset: null } }));
  const both = () => [useUserFiatBalance('TradeScreen'), useTWDBalance('TradeScreen')] as const;
  const { result } = await renderHook(both, { wrapper });
  await settle();
  expect(result.current[0].data).toMatchObject({ twdBalance: '0', usdBalance: '0' });
  expect(result.current[1].data).toBe('0');
});

test.each([undefined, { me: { simpleUser: null, assets: [] } }])(
  'nothing is known of a member when the server answers %j',
  async (data) => {
    serve(() => data);
    const { result } = await renderHook(() => useUserFiatBalance('TradeScreen'), { wrapper });
    await settle();
    expect(result.current.data).toBeUndefined();
  },
);

import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '../client/client';
import { serve } from '../client/testServer';
import { storeAuth } from '../records/session';
import { useMarketTicker } from './useMarketTicker';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

test('a price that fails isn’t replaced by that of an earlier visit', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  storeAuth({ account: 'a', accessToken: 'a' });
  const answer = (buyPrice: string | null, sellPrice: string) => ({
    data: {
      ticker: { __typename: 'Ticker', buyPrice, buyPriceByType: [], sellPrice },
      me: { __typename: 'Me', asset: { __typename: 'Asset', currency: 'BTC', balance: '1' } },
    },
  });
  const visit = () =>
    renderHook(() => useMarketTicker({ currency: 'BTC', balanceCurrency: 'BTC' }), { wrapper });

  serve(() => answer('100', '99'));
  const first = await visit();
  await waitFor(() => expect(first.result.current.ticker?.buyPrice).toBe('100'));
  await first.unmount();

  const path = ['ticker', 'buyPrice'];
  const errors = [{ message: '', code: 'INTERNAL_SERVER_ERROR', path }];
  serve(() => ({ ...answer(null, '89'), errors }));
  const second = await visit();
  await waitFor(() => expect(second.result.current.ticker?.sellPrice).toBe('89'));
  expect(second.result.current.ticker?.buyPrice).toBeUndefined();
  await second.unmount();
});

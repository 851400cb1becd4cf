import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '../client/client';
import { serve } from '../client/testServer';
import { storeAuth } from '../records/session';
import { useMarketTicker } from './useMarketTicker';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

test('a form and the page that confirms its order ask once each for a price that fails', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  storeAuth({ account: 'a', accessToken: 'a' });
  let price = 0;
  const requests = serve(() => ({
    data: {
      ticker: {
        __typename: 'Ticker',
        buyPrice: '1',
        buyPriceByType: [{ __typename: 'Price', paymentType: 'ATM', price: String((price += 1)) }],
        sellPrice: null,
      },
      me: { __typename: 'Me', asset: { __typename: 'Asset', currency: 'BTC', balance: '1' } },
    },
    errors: [{ message: '', code: 'INTERNAL_SERVER_ERROR', path: ['ticker', 'sellPrice'] }],
  }));
  const open = async () => {
    const market = { currency: 'BTC', balanceCurrency: 'BTC' };
    const { unmount } = await renderHook(() => useMarketTicker(market), { wrapper });
    await act(() => new Promise((resolve) => void setTimeout(resolve, 200)));
    return unmount;
  };
  const pages = [await open(), await open()];
  expect(requests).toHaveLength(2);
  for (const close of pages) await close();
});

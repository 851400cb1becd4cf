import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { storeAuth } from '@/api/records/session';
import { usePurchase } from './operations';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const media = { imgUrl: null, imgMimeType: null };
const MARKET = {
  __typename: 'NftMarketItem',
  id: '1',
  currency: 'TWD',
  name: 'Moonlight',
  price: '10',
  perServiceFee: '1',
  ...media,
  description: null,
  fileUrl: null,
  mimeType: null,
  externalUrl: null,
  purchaseLimit: 5,
  purchased: 0,
  supply: 1,
  maxSupply: 2,
  marketSource: null,
  publicSaleStartAt: null,
  publicSaleEndAt: null,
};
const COLLECTION = { __typename: 'NftCollection', id: '1', network: 'eth', name: 'A', ...media };

const answer = (market: object) => ({
  data: {
    nftMarket: { __typename: 'NftMarketListing', collection: COLLECTION, market },
    me: { __typename: 'Me', fiatAsset: { __typename: 'FiatAsset', balance: '100' } },
    nftAddresses: [],
  },
});

test.each(['name', 'price', 'perServiceFee'])(
  'nothing is bought by the %s of an earlier answer',
  async (field) => {
    storeAuth({ account: field, accessToken: 'a' });
    const open = () => renderHook(() => usePurchase('Screen', { marketId: '1' }), { wrapper });
    serve(() => answer(MARKET));
    const { result: first } = await open();
    await waitFor(() => expect(first.current.data?.item).toMatchObject(MARKET));

    serve(() => ({
      ...answer({ ...MARKET, [field]: null }),
      errors: [{ message: 'No', code: 4242, path: ['nftMarket', 'market', field] }],
    }));
    const { result: second } = await open();
    await act(() => first.current.refetch());
    for (const { current } of [first, second]) {
      expect(current).toMatchObject({ loading: false, data: undefined });
    }
  },
);

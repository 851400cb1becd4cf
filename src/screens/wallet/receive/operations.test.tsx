import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { storeAuth } from '@/api/records/session';
import { useNetworkAddresses } from './operations';
import { labelled } from './rules';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const onNetwork = (version: string, currencyVersion: string, address: string) => ({
  __typename: 'CurrencyVersionAddress',
  address,
  version,
  currencyVersion,
  status: 'GENERATED',
});

test.each([
  ['currencyVersion', ['ERC20 ', 'TRC20 T1']],
  ['version', ['ERC20 0x1', 'TRC20 T1']],
  ['address', ['ERC20 ', 'TRC20 T1']],
])('no address is shown without its network: %s fails', async (field, shown) => {
  storeAuth({ account: field, accessToken: 'a' });
  const currencyVersionAddresses = [
    { ...onNetwork('erc-20', 'usdt', '0x1'), [field]: null },
    onNetwork('trc-20', 'trc20usdt', 'T1'),
  ];
  const path = ['me', 'asset', 'currencyVersionAddresses', 0, field];
  serve(() => ({
    data: { me: { __typename: 'Me', asset: { __typename: 'Asset', currencyVersionAddresses } } },
    errors: [{ message: 'No', path }],
  }));
  const { result } = await renderHook(() => useNetworkAddresses('Screen', { currency: 'USDT' }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.loading).toBe(false));
  const networks = result.current.data && labelled(result.current.data);
  expect(networks?.map(({ label, address }) => `${label} ${address}`)).toEqual(shown);
});

import { ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { print } from 'graphql';
import type { ReactNode } from 'react';
import { of } from 'rxjs';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { storeAuth } from '@/api/records/session';
import { useAllContacts } from '../contacts/operations';
import { useTransferTerms } from './operations';
import { feeTo } from './rules';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

test('a contact whose network fails costs no fee of another network', async () => {
  storeAuth({ account: 'a', accessToken: 'a' });
  const contact = (id: string, currencyVersion: string | null) => ({
    __typename: 'CryptoContact',
    id,
    name: 'Wallet',
    isInternal: false,
    suspended: false,
    address: '0x1',
    currencyVersion,
    currencyProtocolName: null,
  });
  let errors: object[] | undefined = [
    { message: 'No', path: ['me', 'contacts', 0, 'currencyVersion'] },
  ];
  const contacts = () => [contact('1', null), contact('2', 'usdt')];
  serve(() => ({ data: { me: { __typename: 'Me', contacts: contacts() } }, errors }));
  const { result } = await renderHook(() => useAllContacts('Screen', { currency: 'USDT' }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  const fees = { btc: '0.0002', usdt: '4' } as never;
  const known = () => result.current.data?.map((each) => feeTo(each, fees));
  expect(known()).toEqual([undefined, '4']);

  // It had none, which looks the same.
  errors = undefined;
  await act(() => result.current.refetch());
  expect(known()).toEqual(['0.0002', '4']);
});

test.each([
  ['a network that is newer than the app', { currencyVersion: 'opusdt' }, 'opusdt'],
  ['no network', { currencyVersion: null }, 'btc'],
  ['a network that is none', { currencyVersion: 'a { b }' }, 'btc'],
])('to %s, one fee is asked for', async (_, place, field) => {
  storeAuth({ account: 'a', accessToken: 'a' });
  const asked: (string | undefined)[] = [];
  graphQLClient.setLink(
    new ApolloLink(({ query }) => {
      asked.push(/withdrawalFees.*{\s*([^}]*?)\s*__typename/.exec(print(query))?.[1]);
      const market = { __typename: 'Market', basePrecision: 6, minBaseAmount: null };
      return of({ data: { withdrawalFees: { __typename: 'Fees', [field]: '2' }, market } });
    }),
  );
  const contact = { id: '1', name: 'Wallet', suspended: false, ...place };
  const { result } = await renderHook(() => useTransferTerms('Screen', 'USDT', contact), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data?.fees).toMatchObject({ [field]: '2' }));
  expect(asked).toEqual([field]);
});

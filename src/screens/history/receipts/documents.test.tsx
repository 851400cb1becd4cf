import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { storeAuth } from '@/api/records/session';
import { useOrder } from './documents';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const amount = { __typename: 'Amount', value: '1', currency: 'TWD', precision: 0 };
const ORDER = {
  __typename: 'Order',
  id: '1',
  txid: null,
  createdAt: 1,
  updatedAt: 1,
  type: 'SELL',
  status: 'FINAL',
  price: '1',
  baseAmount: amount,
  quoteAmount: amount,
  paymentType: 'ATM',
  debit: null,
  source: null,
};

test.each([
  ['txid', true],
  ['type', false],
  ['paymentType', false],
  ['quoteAmount', false],
  ['debit', false],
])('without its %s an order has a receipt: %s', async (field, hasReceipt) => {
  storeAuth({ account: field, accessToken: 'a' });
  serve(() => ({
    data: { me: { __typename: 'Me', order: { ...ORDER, [field]: null } } },
    errors: [{ message: 'No', code: 4242, path: ['me', 'order', field] }],
  }));
  const { result } = await renderHook(() => useOrder('Screen', { orderId: '1' }), { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.data !== undefined).toBe(hasReceipt);
});

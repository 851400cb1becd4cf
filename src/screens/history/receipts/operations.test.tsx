import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { storeAuth } from '@/api/records/session';
import { useOrder, useTransaction } from './operations';

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>
);

const amount = { __typename: 'Amount', value: '1', currency: 'TWD', precision: 0 };
const COMMON = {
  id: '1',
  txid: null,
  createdAt: 1,
  updatedAt: 1,
  status: 'FINAL',
  baseAmount: amount,
};

const RECORDS = {
  order: {
    ...COMMON,
    __typename: 'Order',
    type: 'SELL',
    price: '1',
    quoteAmount: amount,
    paymentType: 'ATM',
    debit: null,
    source: null,
  },
  transaction: {
    ...COMMON,
    __typename: 'Transaction',
    type: 'EXTERNAL_SEND',
    note: null,
    sender: null,
    recipient: null,
    fee: '1',
  },
};

const HOOKS = {
  order: () => useOrder('Screen', { orderId: '1' }),
  transaction: () => useTransaction('Screen', { transactionId: '1' }),
};

test.each([
  ['order', 'txid', true],
  ['order', 'type', false],
  ['order', 'paymentType', false],
  ['order', 'quoteAmount', false],
  ['order', 'debit', false],
  ['transaction', 'note', true],
  ['transaction', 'type', false],
  ['transaction', 'fee', false],
] as const)('%s without its %s has a receipt: %s', async (kind, field, hasReceipt) => {
  storeAuth({ account: kind + field, accessToken: 'a' });
  serve(() => ({
    data: { me: { __typename: 'Me', [kind]: { ...RECORDS[kind], [field]: null } } },
    errors: [{ message: 'No', code: 4242, path: ['me', kind, field] }],
  }));
  const { result } = await renderHook<{ loading: boolean; data?: unknown }, unknown>(HOOKS[kind], {
    wrapper,
  });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.data !== undefined).toBe(hasReceipt);
});

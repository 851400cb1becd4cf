import { THREE_SECOND } from 'kestrova-native-ui';
import { useState } from 'react';
import { ifComplete } from '@/api/client/partialResultLink';
import { graphql } from '@/api/graphql';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { PAYMENT_STATE } from './rules';

const GET_PENDING_PAYMENT = graphql(`
  query ZuvioMerchantPaymentScreen($id: String!) {
    zuvioPendingPaymentTransaction(id: $id) {
      id
      title
      currency
      amount
      rebateCurrency
      rebate
      state
      confirmUrl
      cancelUrl
      createdAt
      updatedAt
      expireAt
    }
  }
`);

/** Follows a payment request until it has ended, one way or another. */
export function usePendingPayment(id: string, endpoint?: 'graphql-status') {
  const [endedId, setEndedId] = useState('');
  const { data, loading, error, refetch } = usePollingQuery(GET_PENDING_PAYMENT, {
    variables: { id },
    pollInterval: THREE_SECOND,
    skip: id === endedId,
    endpoint,
    allowPartial: true,
  });
  const payment = data?.zuvioPendingPaymentTransaction ?? undefined;
  const { state = null } = payment ?? {};
  const hasEnded = state !== null && state !== PAYMENT_STATE.PENDING && state in PAYMENT_STATE;
  // A partial result may lack the way back to the merchant: then polling goes on.
  if (hasEnded && ifComplete(data) && id !== endedId) setEndedId(id);
  return { data: payment, hasEnded, loading, error, refetch };
}

export type PendingPayment = NonNullable<ReturnType<typeof usePendingPayment>['data']>;

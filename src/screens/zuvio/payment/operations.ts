import { ifKnown } from '@/api/client/partialResultLink';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { openHistory } from '@/widgets/links/openHistory';
import { sendOnce } from '@/widgets/orders/sendOnce';
import { GET_ZUVIO_PAYMENT_TRANSACTION } from '@/widgets/zuvio/operations';
import { PAYMENT_STATE } from '../rules';

export const useZuvioPayment = memberQuery(
  '_GetZuvioPaymentTransaction',
  GET_ZUVIO_PAYMENT_TRANSACTION,
  ({ zuvioPaymentTransaction: payment }) =>
    ifKnown(payment, 'state', 'title', 'currency', 'amount'),
  { allowPartial: true, latestOnly: true },
);

export type ZuvioPaymentTransaction = NonNullable<ReturnType<typeof useZuvioPayment>['data']>;

/** Whoever never had any of a coin has no record of it: that is null. */
export const useAsset = memberQuery(
  '_GetBalance',
  graphql(`
    query GetBalance($currency: CryptoCurrency!) {
      me {
        asset(currency: $currency) {
          currency
          balance
        }
      }
    }
  `),
  (data) => data.me?.asset,
);

export const sendZuvioPaymentOTP = mutation(
  '_SendZuvioPaymentOTP',
  graphql(`
    mutation SendZuvioPaymentOTP($payInput: PayInput!) {
      sendZuvioPaymentOTP(payInput: $payInput) {
        otpId
      }
    }
  `),
);

const pay = mutation(
  '_ZuvioPayment',
  graphql(`
    mutation ZuvioPayment($payInput: PayInput!, $otpInput: OTPInput!) {
      zuvioPayment(payInput: $payInput, otpInput: $otpInput) {
        id
        title
        currency
        amount
        rebateCurrency
        rebate
        confirmUrl
        cancelUrl
        state
        createdAt
        updatedAt
      }
    }
  `),
);

/** A request can be paid once; whether it was shows in its state. */
export const usePay = sendOnce('payment', {
  send: (id: string, otpInput: OtpInput) =>
    pay('ZuvioPaymentScreen', { payInput: { id }, otpInput }),
  newest: graphql(`
    query ZuvioPaymentScreen_GetNewestPayments {
      zuvioCustomerPaymentTransactions(pageInput: { pageSize: "50", after: "0" }) {
        id
        state
        confirmUrl
        cancelUrl
      }
    }
  `),
  entriesOf: ({ zuvioCustomerPaymentTransactions: payments }) =>
    payments && payments.filter((payment) => payment?.state === PAYMENT_STATE.CUSTOMER_PAID),
  isOurs: (payment, id) => payment.id === id,
  openList: () => openHistory('HistoryZuvio'),
  servesOnce: true,
});

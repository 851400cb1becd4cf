import { graphql, type VariablesOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
import { sendOnce } from '@/widgets/orders/sendOnce';
import { GET_ZUVIO_PAYMENT_TRANSACTION } from '@/widgets/zuvio/documents';
import { PAYMENT_STATE } from '../rules';

export const useZuvioPayment = memberQuery(
  '_GetZuvioPaymentTransaction',
  GET_ZUVIO_PAYMENT_TRANSACTION,
  (data) => data?.zuvioPaymentTransaction,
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
  (data) => data?.me?.asset,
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

const PAY = graphql(`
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
`);

const pay = mutation('_ZuvioPayment', PAY);

/** A request can be paid once; whether it was shows in its state. */
export const usePay = sendOnce({
  send: (sent: VariablesOf<typeof PAY>) => pay('ZuvioPaymentScreen', sent),
  newest: graphql(`
    query ZuvioPaymentScreen_GetNewestPayments {
      zuvioCustomerPaymentTransactions(pageInput: { pageSize: "10", after: "0" }) {
        id
        state
        confirmUrl
        cancelUrl
      }
    }
  `),
  entriesOf: ({ zuvioCustomerPaymentTransactions: payments }) =>
    payments && payments.filter((payment) => payment?.state === PAYMENT_STATE.CUSTOMER_PAID),
  isOurs: ({ id }, { payInput }) => id === payInput.id,
  openList: () =>
    NavigationService.navigate('HistoryModal', {
      screen: 'History',
      params: { screen: 'HistoryZuvio' },
    }),
});

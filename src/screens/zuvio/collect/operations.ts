import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { blocking } from '@/widgets/form/useSubmit';
import { DURATION_INTERVAL_MINUTES } from '../rules';

const createPaymentAmount = mutation(
  'ZuvioCreatePaymentAmount',
  graphql(`
    mutation CreatePaymentAmount($paymentAmountInput: MerchantPaymentAmountInput!) {
      zuvioCreateMerchantPaymentAmount(paymentAmountInput: $paymentAmountInput) {
        id
        agentName
        title
        currency
        amount
        rebate
        rebateCurrency
        state
        fee
        feeCurrency
        createdAt
        updatedAt
        expireAt
      }
    }
  `),
);

const EVENTS = GA4_EVENTS.ZUVIO;

type Asked = { amount: string; currency: string; description: string };

/** Makes a payment request, and gives its id; none when it failed, which the agent has been told. */
export async function requestPayment({ amount, currency, description }: Asked) {
  Analytics.trackFirebaseEvent(EVENTS.CREATE_PAYMENT_AMOUNT, { currency });
  const paymentAmountInput = {
    description,
    currency: currency.toLowerCase(),
    amount,
    duration: DURATION_INTERVAL_MINUTES,
  };
  const data = await blocking(createPaymentAmount('', { paymentAmountInput }));
  Analytics.trackFirebaseEvent(
    data ? EVENTS.CREATE_PAYMENT_AMOUNT_SUCCESS : EVENTS.CREATE_PAYMENT_AMOUNT_FAIL,
    { currency },
  );
  return data?.zuvioCreateMerchantPaymentAmount?.id;
}

import { ifKnown, type PartialResult } from '@/api/client/partialResultLink';
import { AMOUNT, graphql, type ResultOf } from '@/api/graphql';
import { PAYMENT_METHOD } from '@/api/money/orders';

export const GET_PENDING_ORDER = graphql(
  `
    query PendingOrderScreen_GetUserAndPendingBuyOrder($orderId: String) {
      me {
        order(id: $orderId) {
          id
          createdAt
          baseAmount {
            ...Amount
          }
          quoteAmount {
            ...Amount
          }
          debit
          price
          paymentType
          status
          depositBankAccount {
            bankCode
            bankName
            bankBranchCode
            bankBranchName
            bankAccountNumber
            bankAccountName
          }
          barcodeInfo {
            code1
            code2
            code3
            expireAt
          }
        }
      }
    }
  `,
  [AMOUNT],
);

/** The order, if all is known that a payment takes: until when, how much, and where to. */
export function payableOrder({ me }: PartialResult<ResultOf<typeof GET_PENDING_ORDER>>) {
  const order = ifKnown(me?.order, 'status', 'createdAt', 'quoteAmount', 'debit', 'paymentType');
  const sum = ifKnown(order?.quoteAmount, 'value', 'currency');
  const place =
    order?.paymentType === PAYMENT_METHOD.ATM
      ? ifKnown(order.depositBankAccount, 'bankCode', 'bankAccountNumber')
      : ifKnown(order?.barcodeInfo, 'code1', 'code2', 'code3');
  return sum === undefined || place === undefined ? undefined : order;
}

export type PendingOrder = NonNullable<ReturnType<typeof payableOrder>>;

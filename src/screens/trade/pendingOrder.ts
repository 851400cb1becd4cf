import { Amount, ceilN } from 'kestrova-native-ui';
import { DISPLAY_PRICE_PRECISION } from '@/api/currency';
import { graphql, type ResultOf } from '@/api/graphql';
import { getPaymentMethods } from '@/api/money/payments';
import { amountOf } from '@/widgets/orders/amounts';

export const GET_PENDING_ORDER = graphql(`
  query PendingOrderScreen_GetUserAndPendingBuyOrder($orderId: String) {
    me {
      order(id: $orderId) {
        id
        createdAt
        baseAmount {
          currency
          value
          precision
        }
        quoteAmount {
          currency
          value
          precision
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
`);

export type PendingOrder = NonNullable<
  NonNullable<ResultOf<typeof GET_PENDING_ORDER>['me']>['order']
>;

/** What there is to pay, and how. Whoever pays outside of the app pays whole dollars. */
export function paymentOf(order: Pick<PendingOrder, 'quoteAmount' | 'paymentType' | 'debit'>) {
  const { value, currency, precision } = amountOf(order.quoteAmount);
  const total = new Amount(ceilN(value, DISPLAY_PRICE_PRECISION.TWD), currency, precision);
  return { total, ...getPaymentMethods(order.paymentType ?? '', total, order.debit ?? undefined) };
}

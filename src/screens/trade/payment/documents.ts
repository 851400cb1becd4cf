import { AMOUNT, graphql, type ResultOf } from '@/api/graphql';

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

export type PendingOrder = NonNullable<
  NonNullable<ResultOf<typeof GET_PENDING_ORDER>['me']>['order']
>;

import { AMOUNT, graphql, type ResultOf } from '@/api/graphql';

export const TRANSACTION = graphql(
  `
    fragment TransactionRecord on Transaction @_unmask {
      id
      txid
      createdAt
      updatedAt
      type
      status
      baseAmount {
        ...Amount
      }
      note
      sender {
        email
      }
      recipient {
        email
        address
      }
      fee
    }
  `,
  [AMOUNT],
);

/** Coins or money that came in or went out. */
export type Transaction = ResultOf<typeof TRANSACTION>;

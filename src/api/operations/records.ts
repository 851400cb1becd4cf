import { AMOUNT, graphql, type ResultOf } from '../graphql';

/** Records that one screen gets from the server and hands to the receipt of another area. */

export const TRANSACTION = graphql(
  `
    fragment Transaction on Transaction @_unmask {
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

export type Transaction = ResultOf<typeof TRANSACTION>;

export const STAKE = graphql(`
  fragment Stake on Stake @_unmask {
    id
    amount
    agingBoost
    state
    agedDays
    createdAt
  }
`);

export type Stake = ResultOf<typeof STAKE>;

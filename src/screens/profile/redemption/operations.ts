import { graphQLClient } from '@/api/client/client';
import { ifComplete } from '@/api/client/partialResultLink';
import { graphql, type ResultOf } from '@/api/graphql';
import { mutation, type Outcome } from '@/api/operations/mutation';
import { TRANSACTION } from '@/widgets/history/transaction';
import { openHistory } from '@/widgets/links/openHistory';
import { sendOnce } from '@/widgets/orders/sendOnce';

const REDEMPTION = graphql(`
  query redemption($code: String!) {
    redemption(code: $code) {
      name
      valueType
      currency
      amount
      amountTwd
      redeemedAt
    }
  }
`);

export type RedemptionInfo = NonNullable<ResultOf<typeof REDEMPTION>['redemption']>;

/** What a code is worth. It is as good as money: no address or cache may keep it. */
export async function checkRedemption(code: string): Promise<Outcome<RedemptionInfo>> {
  try {
    const { data, error } = await graphQLClient.query({
      query: REDEMPTION,
      variables: { code },
      fetchPolicy: 'no-cache',
      context: { hasSecret: true },
    });
    const redemption = ifComplete(data)?.redemption;
    if (redemption) return { data: redemption };
    return { error: error ?? new Error('Nobody knows what the code is worth') };
  } catch (error) {
    return { error };
  }
}

const redeem = mutation(
  'redeem',
  graphql(
    `
      mutation redeem($code: String!) {
        redeem(code: $code) {
          transaction {
            ...TransactionRecord
          }
        }
      }
    `,
    [TRANSACTION],
  ),
);

export const useRedeem = sendOnce('redemption', {
  async send({ code }: { code: string; event: string | null }) {
    const { data, error } = await redeem('', { code });
    return data ? { data: { redeem: data.redeem?.transaction ?? { id: undefined } } } : { error };
  },
  newest: graphql(
    `
      query RedemptionScreen_GetNewestTransactions {
        me {
          transactions(pageInput: { pageSize: "50", after: "0" }) {
            ...TransactionRecord
          }
        }
      }
    `,
    [TRANSACTION],
  ),
  entriesOf: ({ me }) => me?.transactions,
  isOurs: ({ type, note }, { event }) =>
    type === 'REDEMPTION_REWARD' && event !== null && note === event,
  openList: () => openHistory('HistoryTransaction'),
  servesOnce: true,
});

import { BigNumber } from 'kestrova-native-ui';
import { AMOUNT, graphql, type ResultOf } from '@/api/graphql';
import type { Outcome } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
import { openHistory } from '@/widgets/links/openHistory';
import type { Json } from '@/widgets/orders/attempts';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';

const NEWEST_TRANSACTIONS = graphql(
  `
    query Wallet_GetNewestTransactions {
      me {
        transactions(pageInput: { pageSize: "50", after: "0" }) {
          id
          type
          fee
          baseAmount {
            ...Amount
          }
          recipient {
            email
            address
          }
        }
      }
    }
  `,
  [AMOUNT],
);

type Me = NonNullable<ResultOf<typeof NEWEST_TRANSACTIONS>['me']>;
type Transaction = NonNullable<NonNullable<Me['transactions']>[number]>;

type Moved = {
  currency: string;
  amount: string;
  /** What kind of transaction it makes; something that is sent, unless told otherwise. */
  type?: RegExp;
  /** The e-mail or other address that it goes to, where the member chooses one. */
  to?: string;
};

/** The fee is taken out of what the member sends. Undefined if the recipient isn't recognised. */
export function isMoved(
  { type, fee, baseAmount, recipient }: Transaction,
  { currency, amount, type: kind = /SEND|WITHDRAWAL/, to }: Moved,
) {
  if (!kind.test(type ?? '')) return type ? false : undefined;
  const arrived = baseAmount?.value;
  const left = arrived && fee && new BigNumber(arrived).plus(fee).toFixed();
  const answers = [arrived, left].map((value) =>
    matches([baseAmount?.currency, currency], [value, amount]),
  );
  if (!answers.includes(true)) return answers.includes(undefined) ? undefined : false;
  if (to === undefined) return true;
  const places = [recipient?.email, recipient?.address];
  return places.some((place) => place?.toLowerCase() === to.toLowerCase()) || undefined;
}

/** `sendOnce` for whatever the list of transactions shows; `movedOf` describes the transaction to look for. */
export const moveOnce = <
  Request extends Json,
  Extras extends unknown[],
  Result extends Outcome<object>,
>(
  name: string,
  send: (request: Request, ...extras: Extras) => Promise<Result>,
  movedOf: (request: Request) => Moved,
) =>
  sendOnce(name, {
    send,
    newest: NEWEST_TRANSACTIONS,
    entriesOf: ({ me }) => me?.transactions,
    isOurs: (transaction, request: Request) => isMoved(transaction, movedOf(request)),
    openList: () => openHistory('HistoryTransaction'),
  });

/** Ends a flow that has moved money. */
export const openReceipt = ({ id }: { id: string }) =>
  NavigationService.finish('HistoryTokenTransactionDetailModal', { transactionId: id });

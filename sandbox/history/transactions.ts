import { member } from '../auth/sessions.ts';
import { Refusal, type Account, type Area } from '../brokerage.ts';
import { giveBack, record, transactionsOf } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import { pageOf } from '../pages.ts';
import { PAST } from './past.ts';

function transactionOf(account: Account, id?: string) {
  const transaction = transactionsOf(account).find((each) => each.id === id);
  if (!transaction) throw new Refusal(404, 'There is no such transaction.', '查無此交易。');
  return transaction;
}

export const transactions: Area = {
  Mutation: {
    cancelWithdraw({ cancelWithdrawInput: { uuid } }, call) {
      const account = member(call);
      const transaction = transactionOf(account, uuid);
      if (transaction.status !== 'SUSPECT') {
        throw new Refusal(
          7014,
          'This withdrawal is on its way already.',
          '此筆提領已送出，無法取消。',
        );
      }
      giveBack(account, transaction);
      return true;
    },
  },

  Me: {
    transactions: ({ pageInput }, call) => pageOf(transactionsOf(member(call)), pageInput),
    transaction: ({ id }, call) => transactionOf(member(call), id),
  },

  open(account) {
    // Whoever owns coins has moved some before.
    if (!account.owns.BTC) return;
    for (const [days, type, currency, value, more] of PAST) {
      record(account, { type, currency, value, ...more, createdAt: Date.now() - days * DAY });
    }
  },
};

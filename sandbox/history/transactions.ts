import { member } from '../auth/sessions.ts';
import { Refusal, type Area } from '../brokerage.ts';
import { record, transactionsOf } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import { pageOf } from '../pages.ts';

export const transactions: Area = {
  Me: {
    transactions: ({ pageInput }, call) => pageOf(transactionsOf(member(call)), pageInput),
    transaction({ id }, call) {
      const transaction = transactionsOf(member(call)).find((each) => each.id === id);
      if (!transaction) throw new Refusal(404, 'There is no such transaction.', '查無此交易。');
      return transaction;
    },
  },
  open(account) {
    if (!account.owns.BTC) return;
    const ago = (days: number) => Date.now() - days * DAY;
    record(account, {
      type: 'EXTERNAL_RECEIVE',
      currency: 'BTC',
      value: '0.05',
      sender: { address: 'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4' },
      txid: '4a5e1e4baab89f3a32518a88c31bc87f618f76673e2cc77ab2127b7afdeda33b',
      createdAt: ago(41),
    });
    record(account, {
      type: 'INTERNAL_SEND',
      currency: 'USDT',
      value: '120',
      recipient: { email: 'empty@example.com' },
      createdAt: ago(17),
    });
    record(account, {
      type: 'FIAT_WITHDRAWAL',
      currency: 'TWD',
      value: '8000',
      fee: '15',
      recipient: { address: '01230456789012' },
      createdAt: ago(6),
    });
  },
};

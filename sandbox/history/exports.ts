import { member } from '../auth/sessions.ts';
import { Refusal, type Area } from '../brokerage.ts';
import { transactionsOf } from '../ledger.ts';
import { send } from '../letters.ts';
import { DAY } from '../market/prices.ts';

/** The longest period, its first and its last day included. */
const MOST_DAYS = 366;

/** The coin whose records can never be read. */
const BROKEN = 'XTZ';

export const exports: Area = {
  Mutation: {
    exportTransactionHistory({ exportTransactionHistoryInput: input }, call) {
      const account = member(call);
      const { currency, startTime, endTime } = input;
      const [start, end] = [startTime * 1000, endTime * 1000];
      if (start > end || end - start >= MOST_DAYS * DAY) {
        throw new Refusal(9201, 'A file holds one year at most.', '查詢區間上限為 1 年。');
      }
      if (currency === BROKEN) {
        throw new Refusal(
          9202,
          `The records of ${BROKEN} can’t be read at the moment.`,
          `目前無法讀取 ${BROKEN} 的紀錄。`,
        );
      }
      const rows = transactionsOf(account)
        .filter(({ baseAmount }) => baseAmount.currency === currency)
        .filter(({ createdAt }) => createdAt >= start && createdAt <= end)
        .map(({ createdAt, type, status, baseAmount, fee }) =>
          [new Date(createdAt).toISOString(), type, status, baseAmount.value, fee].join(','),
        );
      const file = ['time,type,status,amount,fee', ...rows].join('\n');
      send(call, {
        to: account.email,
        kind: 'mail',
        text: {
          en: `Your ${currency} records:\n${file}`,
          'zh-TW': `您的 ${currency} 紀錄：\n${file}`,
        },
      });
      return true;
    },
  },
};

import { member } from '../auth/sessions.ts';
import type { Area } from '../brokerage.ts';
import { pendingOrder } from '../trade/orders.ts';
import { bankAccountsOf, submitBank } from './bankAccounts.ts';
import { BANKS, USD_BANK } from './banks.ts';
import { demand } from './people.ts';
import { reviewBank } from './review.ts';

export const binding: Area = {
  Query: { banks: () => BANKS },
  Mutation: {
    updateBankAccount({ bankAccountInput: input }, call) {
      const account = member(call);
      const currency = input.type === 'usd' ? 'USD' : 'TWD';
      const { bankCode = '', bankBranchCode, bankAccountNumber } = input;
      demand(
        account.secondFactor !== 'NOT_ACTIVATED' && account.name,
        'Please submit your identity information and set up two-factor authentication first.',
        '請先提交身分資料並設定雙重驗證。',
      );
      demand(
        !pendingOrder(account),
        'Please cancel the pending buy order first.',
        '請先取消待付款的買單。',
      );
      demand(
        (currency === 'USD' ? /^(?!888)\d{12}$/ : /^\d{8,14}$/).test(bankAccountNumber),
        'This is no account number of that bank.',
        '此銀行帳號有誤。',
      );
      const bank = currency === 'USD' ? USD_BANK : bankCode;
      const submitted = submitBank(account, currency, bank, bankBranchCode, bankAccountNumber);
      reviewBank(account, currency);
      return submitted;
    },

    lineBankDeleteBinding(_, call) {
      const account = member(call);
      demand(
        account.banks.includes('LINE'),
        'No LINE Bank account is bound.',
        '尚未綁定 LINE Bank。',
      );
      account.banks = account.banks.filter((bank) => bank !== 'LINE');
      return true;
    },
  },
  SimpleUser: {
    withdrawalBankAccount: (_, call) => bankAccountsOf(member(call)).TWD,
    usdBankAccount: (_, call) => bankAccountsOf(member(call)).USD,
    lineBankAccount(_, call) {
      const { banks, name } = member(call);
      return banks.includes('LINE') ? { bankAccountName: name } : null;
    },
  },
};

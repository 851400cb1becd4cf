import { member } from '../auth/sessions.ts';
import { Refusal, type Account, type Area } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { holdingOf, notEnough } from '../holdings.ts';
import { bankAccountsOf } from '../identity/bankAccounts.ts';
import { receive, spend } from '../ledger.ts';
import { Decimal } from '../money.ts';
import type { WithdrawFiatInput } from '../schema.types.d.ts';
import { quotaOf } from './quotas.ts';

const LEAST = { TWD: '100', USD: '10' };
const FEES = { TWD: '15', USD: '0' };

const PURPOSE = 'withdraw fiat';

function checkPayout(account: Account, { fiat, funds }: WithdrawFiatInput) {
  const value = new Decimal(funds);
  if (account.level < 2) throw new Refusal(7003, 'This takes level 2.', '此功能需要 LV2。');
  if (!account.banks.includes(fiat)) {
    throw new Refusal(7004, `Please bind a ${fiat} bank account first.`, '請先綁定銀行帳戶。');
  }
  if (value.gt(holdingOf(account, fiat).balance)) throw notEnough();
  if (!value.gte(LEAST[fiat])) {
    const text = `${LEAST[fiat]} ${fiat}`;
    throw new Refusal(7014, `Please withdraw at least ${text}.`, `出金金額至少須為 ${text}。`);
  }
  for (const period of ['once', 'day', 'month'] as const) {
    const left = quotaOf(account, fiat, period);
    if (left !== 'unlimited' && value.gt(left)) {
      throw new Refusal(
        7015,
        `Your quota allows ${left} ${fiat} at the moment.`,
        `您目前的可用額度為 ${left} ${fiat}。`,
      );
    }
  }
}

const LINE_BANK_LIMIT = 100_000;

export const payouts: Area = {
  Query: {
    minimumWithdrawal: () => ({ twd: LEAST.TWD, usd: LEAST.USD }),
    perTxFiatLimits(_, call) {
      const everybody = { twd: '2000000' };
      return {
        customerPerTxFiatLimits: member(call).isCompany ? { twd: 'unlimited' } : everybody,
        globalPerTxFiatLimits: everybody,
        excessFix: '30',
      };
    },
  },
  Mutation: {
    sendWithdrawFiatOTP: (_, call) => sendCode(call, member(call), PURPOSE),

    withdrawFiat({ withdrawFiatInput, otpInput }, call) {
      const account = member(call);
      const { fiat, funds } = withdrawFiatInput;
      checkPayout(account, withdrawFiatInput);
      checkCode(account, PURPOSE, otpInput);
      return spend(account, {
        type: 'FIAT_WITHDRAWAL',
        currency: fiat,
        value: new Decimal(funds).minus(FEES[fiat]),
        fee: FEES[fiat],
        status: 'PENDING',
        recipient: { address: bankAccountsOf(account)[fiat].bankAccountNumber },
      });
    },

    lineBankTopUp({ amount }, call) {
      const account = member(call);
      const isTaken = account.banks.includes('LINE') && Number(amount) <= LINE_BANK_LIMIT;
      if (!isTaken) {
        const text = { en: 'LINE Bank refused the transfer.', 'zh-TW': 'LINE Bank 拒絕此筆轉帳。' };
        return { success: false, id: null, amount, responseMessage: text[call.language] };
      }
      const { id } = receive(account, {
        type: 'LINE_BANK_DEPOSIT',
        currency: 'TWD',
        value: amount,
      });
      return { success: true, id, amount, responseMessage: '' };
    },
  },
  Me: {
    fiatDepositBankInfo({ fiat }, call) {
      const serial = call.brokerage.accounts.indexOf(member(call)) + 1;
      const isUsd = fiat === 'USD';
      return {
        bankCode: isUsd ? '803' : '998',
        bankName: isUsd ? '聯邦商業銀行' : '北極星商業銀行',
        bankBranchCode: isUsd ? '0054' : '0017',
        bankBranchName: isUsd ? '南京東路分行' : '敦南分行',
        bankAccountNumber: isUsd ? '05430800012345' : `9170${String(serial).padStart(10, '0')}`,
        bankAccountName: isUsd ? 'Kestrova Inc.\nClients’ Funds' : 'Kestrova 股份有限公司受託專戶',
        swift: isUsd ? 'UBOTTWTP' : null,
      };
    },
  },
};

import { kept, type Account } from '../brokerage.ts';
import { BANKS, USD_BANK } from './banks.ts';
import { demand } from './people.ts';

export type BankCurrency = 'TWD' | 'USD';

/** Every field is there, and empty, before an account is submitted. */
const NONE = {
  status: 'UNVERIFIED',
  bankCode: '',
  bankName: '',
  bankBranchCode: '',
  bankBranchName: '',
  bankAccountNumber: '',
  bankAccountName: '',
  intraBank: false,
};

function accountAt(bankCode: string, bankBranchCode: string, bankAccountNumber: string) {
  const bank = BANKS.find(({ code }) => code === bankCode);
  const branch = bank?.branches.find(({ code }) => code === bankBranchCode);
  demand(branch, 'There is no such branch.', '查無此分行。');
  const names = { bankName: bank!.name, bankBranchName: branch!.name };
  return { ...NONE, status: 'SUBMITTED', bankCode, bankBranchCode, bankAccountNumber, ...names };
}

export const bankAccountsOf = kept(({ banks, name }: Account) => {
  const verified = { status: 'VERIFIED', bankAccountName: name };
  return {
    TWD: banks.includes('TWD')
      ? { ...accountAt('997', '0123', '01230456789012'), ...verified }
      : NONE,
    USD: banks.includes('USD')
      ? { ...accountAt(USD_BANK, '0054', '005400123456'), ...verified }
      : NONE,
  };
});

export function submitBank(
  account: Account,
  currency: BankCurrency,
  ...where: Parameters<typeof accountAt>
) {
  const submitted = { ...accountAt(...where), bankAccountName: account.name };
  bankAccountsOf(account)[currency] = submitted;
  account.banks = account.banks.filter((bank) => bank !== currency);
  return submitted;
}

/** Only a verified account counts as bound. */
export function judgeBank(account: Account, currency: BankCurrency, status: string) {
  const accounts = bankAccountsOf(account);
  if (!accounts[currency].bankAccountNumber) return;
  accounts[currency] = { ...accounts[currency], status };
  account.banks = account.banks.filter((bank) => bank !== currency);
  if (status === 'VERIFIED') account.banks.push(currency);
}

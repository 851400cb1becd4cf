import { MComboRow } from 'kestrova-native-ui';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';

export type Account = {
  bankCode?: string | null;
  bankName?: string | null;
  bankBranchCode?: string | null;
  bankBranchName?: string | null;
  bankAccountNumber?: string | null;
  bankAccountName?: string | null;
};

/** The member's own bank account, in the order of a bank's form. */
export function AccountRows({ account }: { account: Account }) {
  const t = useTranslate();
  const rows = [
    ['form:bank_code', codeAndName(account.bankCode, account.bankName)],
    ['form:bank_branch_code', codeAndName(account.bankBranchCode, account.bankBranchName)],
    ['form:account_name', account.bankAccountName],
    ['form:account_number', account.bankAccountNumber],
  ] as const;
  return rows.map(([label, value]) => <MComboRow key={label} label={t(label)} value={value} />);
}

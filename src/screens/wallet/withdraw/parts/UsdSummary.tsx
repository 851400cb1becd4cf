import { MComboRow, Separator, useTheme, type Amount } from 'kestrova-native-ui';
import { useUserProfiles } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import { TotalRow } from '@/widgets/orders/TotalRow';

/** The member's account at the partner bank. Nothing is charged for what goes there. */
export function UsdSummary({ total }: { total: Amount }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data, loading } = useUserProfiles();
  if (loading) return null;
  const { usdBankAccount: bank, fullName } = data.user;
  const rows = [
    ['bank_verification:bank_name', codeAndName(bank.bankCode, bank.bankName)],
    ['bank_verification:bank_branch_name', codeAndName(bank.bankBranchCode, bank.bankBranchName)],
    ['form:account_name', fullName],
    ['form:account_number', bank.bankAccountNumber],
    ['transaction:fee', '0 TWD'],
  ] as const;
  return (
    <>
      <Separator variant="narrow" />
      <MComboRow label={t('trade:deposit_to')} labelStyle={{ color: palette.primaryColor }} />
      {rows.map(([label, value]) => (
        <MComboRow key={label} label={t(label)} value={value} />
      ))}
      <TotalRow total={total} />
    </>
  );
}

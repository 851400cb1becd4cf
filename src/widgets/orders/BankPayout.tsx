import { MComboRow, Separator, useTheme } from 'kestrova-native-ui';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import type { Payout } from './payout';
import { TotalRow } from './TotalRow';

type BankPayoutProps = Payout & { feeLabel: TextKey };

/** The member's bank account, and how much arrives there. */
export function BankPayout({ bank, fee, net, feeLabel }: BankPayoutProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const rows = [
    ['bank_verification:bank_name', codeAndName(bank.bankCode, bank.bankName)],
    ['bank_verification:bank_branch_name', codeAndName(bank.bankBranchCode, bank.bankBranchName)],
    ['form:account_name', bank.bankAccountName],
    ['form:account_number', bank.bankAccountNumber],
    [feeLabel, fee && `${fee} TWD`],
  ] as const;
  return (
    <>
      <Separator variant="narrow" />
      <MComboRow label={t('trade:deposit_to')} labelStyle={{ color: palette.primaryColor }} />
      {rows.map(
        ([label, value]) => value && <MComboRow key={label} label={t(label)} value={value} />,
      )}
      <TotalRow total={net} />
    </>
  );
}

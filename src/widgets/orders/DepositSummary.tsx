import { MComboRow, Separator, useTheme, useTimeNow, type Amount } from 'kestrova-native-ui';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useUserProfiles } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import { balanceName } from './methodName';
import { payoutOf, useTransferFees } from './payout';
import { TotalRow } from './TotalRow';

type DepositSummaryProps = {
  /** A `PAYMENT_METHOD`: the balance, or the member's bank account for every other. */
  depositTo: string;
  /** What is paid out, in the currency that names the balance. */
  total: Amount;
  /** Charges the transfer fee even where the bank itself takes none. */
  hasFee?: boolean;
};

/** Where the money of a sale or a withdrawal goes, and how much of it arrives. */
export const DepositSummary = ({ depositTo, total, hasFee = false }: DepositSummaryProps) =>
  depositTo === PAYMENT_METHOD.TWD_BALANCE ? (
    <DepositToTWDBalance total={total} />
  ) : (
    <DepositToBank total={total} hasFee={hasFee} />
  );

function DepositToTWDBalance({ total }: { total: Amount }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const now = useTimeNow('YYYY-MM-DD HH:mm:ss');
  return (
    <>
      <Separator variant="narrow" />
      <MComboRow
        label={t('trade:deposit_to')}
        labelStyle={{ color: palette.primaryColor }}
        value={balanceName(t, total.currency)}
      />
      <MComboRow label={t('trade:order_time')} value={now} />
      <TotalRow total={total} />
    </>
  );
}

function DepositToBank({ total, hasFee }: { total: Amount; hasFee: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data, loading } = useUserProfiles();
  const fees = useTransferFees('DepositToBank');
  if (loading || fees.loading) return null;

  const { withdrawalBankAccount: bank, isCorporate } = data.user;
  const isIntraBank = bank.intraBank === true;
  const { net, fee } = payoutOf({ total, isCorporate, isIntraBank, hasFee }, fees.data);
  const rows = [
    ['bank_verification:bank_name', codeAndName(bank.bankCode, bank.bankName)],
    ['bank_verification:bank_branch_name', codeAndName(bank.bankBranchCode, bank.bankBranchName)],
    ['form:account_name', bank.bankAccountName],
    ['form:account_number', bank.bankAccountNumber],
    [hasFee ? 'transaction:fee' : 'form:bank_transfer_fee', fee && `${fee} TWD`],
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

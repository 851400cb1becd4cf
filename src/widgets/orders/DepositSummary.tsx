import { MComboRow, Separator, useTheme, useTimeNow, type Amount } from 'kestrova-native-ui';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { Loaded } from '../page/Loaded';
import { BankPayout } from './BankPayout';
import { balanceName } from './methodName';
import { useBankPayout } from './payout';
import { TotalRow } from './TotalRow';

type DepositSummaryProps = {
  /** A `PAYMENT_METHOD`: the balance, or the member's bank account for every other. */
  depositTo: string;
  /** What is paid out, in the currency that names the balance. */
  total: Amount;
};

/** Where the money of a sale goes, and how much of it arrives. */
export const DepositSummary = ({ depositTo, total }: DepositSummaryProps) =>
  depositTo === PAYMENT_METHOD.TWD_BALANCE ? (
    <DepositToTWDBalance total={total} />
  ) : (
    <DepositToBank total={total} />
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

const DepositToBank = ({ total }: { total: Amount }) => (
  <Loaded query={useBankPayout(total)}>
    {(payout) => <BankPayout {...payout} feeLabel="form:bank_transfer_fee" />}
  </Loaded>
);

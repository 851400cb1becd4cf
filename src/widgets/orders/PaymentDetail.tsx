import { MComboRow, type Amount } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { PAYMENT_METHOD } from '@/api/money/orders';
import type { getPaymentMethods } from '@/api/money/payments';
import { useTranslate } from '@/services/i18n';
import { methodName } from './methodName';
import { TotalRow } from './TotalRow';

/** Takes what `getPaymentMethods` gives as it stands: `<PaymentDetail {...getPaymentMethods(…)} total={total} />`. */
type PaymentDetailProps = ReturnType<typeof getPaymentMethods> & {
  /** The order's total. Its currency also names the balance that is paid from. */
  total: Amount;
  /** Leaves out the method where the screen names it already. */
  hideSingleMethod?: boolean;
  /** The order comes from a recurring buy plan. */
  isRecurring?: boolean;
  /** Stands between the method and the amount payable. */
  txidRow?: ReactNode;
  /** See `TotalRow`. */
  showWithEasing?: boolean;
};

/** How a buy is paid, and what remains to pay. */
export function PaymentDetail({
  paymentMethods,
  amountPayable,
  total,
  hideSingleMethod = false,
  isRecurring = false,
  txidRow,
  showWithEasing,
}: PaymentDetailProps) {
  const t = useTranslate();
  const method = paymentMethods.at(-1);
  const fromBalance = paymentMethods
    .slice(0, -1)
    .find(({ type }) => type === PAYMENT_METHOD.TWD_BALANCE);
  const isSplit = paymentMethods.length > 1;
  const names = [
    isRecurring && t('recurring_requests:recurring_buy'),
    method && methodName(t, method.type, total.currency),
  ];
  return (
    <>
      {(isSplit || !hideSingleMethod) && (
        <MComboRow label={t('trade:payment_type')} value={names.filter(Boolean).join('\n')} />
      )}
      {isSplit && <MComboRow label={t('trade:total')} value={total.toStringWithUnit()} />}
      {fromBalance && <MComboRow label={t('trade:debit_from_twd')} value={fromBalance.value} />}
      {!!method?.fee && (
        <MComboRow label={t('order:convenient_store_fee')} value={`${method.fee} TWD`} />
      )}
      {txidRow}
      <TotalRow
        title={t('trade:amount_payable')}
        total={amountPayable}
        showWithEasing={showWithEasing}
      />
    </>
  );
}

import { MComboRow, Separator } from 'kestrova-native-ui';
import { PAYMENT_METHOD, TRANSFER_FEE } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { BankNumberRow, TimeRow } from '@/widgets/history/ReceiptRows';
import { amountOf, paymentOf, priceText } from '@/widgets/orders/amounts';
import { balanceName } from '@/widgets/orders/methodName';
import { PaymentDetail } from '@/widgets/orders/PaymentDetail';
import { TotalRow } from '@/widgets/orders/TotalRow';
import { settledAmount } from '../../rules/orders';
import type { Order } from '../operations';
import { statusTitle } from '../rules/statusTitle';

type OrderReceiptProps = {
  order: Order;
  /** Whether the bank charges for bringing the proceeds of this sale to the member's account, if that is known. */
  showTransferFee: boolean | undefined;
};

export function OrderReceipt({ order, showTransferFee }: OrderReceiptProps) {
  const t = useTranslate();
  const { type, status, quoteAmount } = order;
  const isSell = type === 'SELL';
  const isRecurring = order.source === 'RecurringRequest';
  const Rows = isSell ? SellRows : BuyRows;
  return (
    <>
      <ReceiptHead
        status={status}
        title={statusTitle(t, `order_${isSell ? 'SELL' : 'BUY'}_status_title`, status)}
        warning={status === 'BLOCKED' && t('trade:transfer_fail')}
        badge={isSell && status === 'PENDING' && t('order:filled')}
      />
      <AmountLine
        side={isSell ? 'sell' : 'buy'}
        label={isRecurring && t('history:label.recurring_order')}
        amount={amountOf(order.baseAmount).toStringWithUnit()}
      />
      <Separator />
      <TimeRow label={t('order:created_time')} time={order.createdAt} />
      <TimeRow label={t('trade:updated_time')} time={order.updatedAt} />
      <MComboRow
        label={t('trade:unit_price')}
        value={priceText(order.price, quoteAmount?.currency ?? '')}
      />
      <Rows order={order} showTransferFee={showTransferFee} />
    </>
  );
}

function BuyRows({ order }: OrderReceiptProps) {
  const { paymentType, txid, source } = order;
  return (
    <PaymentDetail
      {...paymentOf(order)}
      isRecurring={source === 'RecurringRequest'}
      txidRow={paymentType === PAYMENT_METHOD.LINE_BANK && txid && <BankNumberRow number={txid} />}
    />
  );
}

function SellRows({ order, showTransferFee }: OrderReceiptProps) {
  const t = useTranslate();
  const total = settledAmount(order, showTransferFee);
  return (
    <>
      {order.paymentType === PAYMENT_METHOD.TWD_BALANCE && (
        <MComboRow
          label={t('trade:deposit_to')}
          value={balanceName(t, order.quoteAmount?.currency ?? '')}
        />
      )}
      {showTransferFee && (
        <MComboRow label={t('form:bank_transfer_fee')} value={`${TRANSFER_FEE} TWD`} />
      )}
      {total && <TotalRow title={t('order:total_amount')} total={total} />}
    </>
  );
}

import { isFiat } from '@/api/currency';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { ContactUs } from '@/widgets/links/ContactUs';
import type { Order } from '../operations';
import { HistoryNotice, Notice } from './Notice';

const checkMyBalance = () =>
  NavigationService.navigate('AssetTab', { screen: 'Asset', params: { screen: 'AssetSpot' } });

type ReceiptNoticesProps = { order?: Order; isRedemptionSuccessful: boolean };

/** Stands under a receipt: what happens next, and where to go with questions. */
export function ReceiptNotices({ order, isRedemptionSuccessful }: ReceiptNoticesProps) {
  const t = useTranslate();
  const isSell = order?.type === 'SELL';
  const currency = order?.quoteAmount?.currency ?? '';
  const isPaidToBalance = isSell && order.paymentType === PAYMENT_METHOD.TWD_BALANCE;
  const fiat = isPaidToBalance && isFiat(currency) && (currency === 'TWD' ? 'twd' : 'usd');
  return (
    <>
      {order?.status === 'BLOCKED' && <Notice textKey="trade:transfer_fail_tip" />}
      {isSell && order.status === 'PENDING' ? (
        <Notice textKey="order:pending_notice" />
      ) : (
        <ContactUs />
      )}
      {fiat && (
        <Notice
          textKey={`trade:${fiat}_balance_tip`}
          values={{ link: t(`trade:check_${fiat}_balance`) }}
          onPress={checkMyBalance}
        />
      )}
      {isRedemptionSuccessful && <HistoryNotice area="yield" tab="HistoryTransaction" />}
    </>
  );
}

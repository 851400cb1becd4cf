import { HeaderCloseButton, QoxButton } from 'kestrova-native-ui';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { backToMarket } from '@/widgets/links/backToMarket';
import { DiscardOrderButton } from '@/widgets/orders/DiscardOrderButton';
import { hasTransferFee } from '../rules/orders';
import { useOrder } from './operations';
import { HistoryReceipt } from './parts/HistoryReceipt';

/** One order's receipt: out of the history, or above everything else when an order has just been placed or paid. */
export function HistoryTokenOrderDetailScreen({
  route,
}: ScreenProps<'HistoryTokenOrderDetail' | 'HistoryTokenOrderDetailModal'>) {
  const t = useTranslate();
  const { withdrawalBankAccount } = useUserProfilesCache().data.user;
  const { orderId } = route.params;
  const query = useOrder('HistoryTokenOrderDetailScreen', { orderId });
  const { type, status, paymentType } = query.data ?? {};

  const discard = type === 'BUY' && status === 'PENDING' && paymentType !== undefined && (
    <DiscardOrderButton orderId={orderId} paymentType={paymentType} />
  );
  const end = {
    header: { headerLeft: () => <HeaderCloseButton onPress={backToMarket} /> },
    foot: <QoxButton title={t('back_to_market')} onPress={backToMarket} />,
  };
  return (
    <ReceiptScreen
      query={query}
      {...(route.name === 'HistoryTokenOrderDetail'
        ? { header: { headerRight: () => discard } }
        : end)}
    >
      {(order) => (
        <HistoryReceipt
          order={order}
          showTransferFee={hasTransferFee(order, withdrawalBankAccount)}
        />
      )}
    </ReceiptScreen>
  );
}

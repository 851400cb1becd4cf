import { useQuery } from '@apollo/client/react';
import {
  HeaderBackButton,
  HeaderCloseButton,
  ResponsiveHeader,
  ResponsiveScrollView,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { BackToMarketButton } from '@/widgets/page/BackToMarketButton';
import { backToMarket } from '@/widgets/links/backToMarket';
import { DiscardOrderButton } from '@/widgets/orders/DiscardOrderButton';
import { GET_ORDER } from './documents';
import { HistoryReceipt } from './parts/HistoryReceipt';

/** One order's receipt: out of the history, or above everything else when an order has just been placed or paid. */
export function HistoryTokenOrderDetailScreen({
  route,
}: ScreenProps<'HistoryTokenOrderDetail' | 'HistoryTokenOrderDetailModal'>) {
  const t = useTranslate();
  const { styles: shared } = useTheme();
  const { isAuth } = useAuth();
  const { user } = useUserProfilesCache().data;
  const { orderId } = route.params;
  const { data } = useQuery(GET_ORDER, {
    variables: { orderId },
    skip: !isAuth,
    fetchPolicy: 'network-only',
  });
  const order = data?.me?.order;
  const isInHistory = route.name === 'HistoryTokenOrderDetail';
  const isAwaitingPayment = order?.type === 'BUY' && order.status === 'PENDING';
  const isPaidOutByBank = order?.type === 'SELL' && order.paymentType === PAYMENT_METHOD.ATM;

  return (
    <View style={shared.container}>
      <ResponsiveHeader
        title={t('order:order_detail')}
        headerLeft={() =>
          isInHistory ? <HeaderBackButton /> : <HeaderCloseButton onPress={backToMarket} />
        }
        headerRight={() =>
          isInHistory &&
          isAwaitingPayment && (
            <DiscardOrderButton orderId={orderId} paymentType={order.paymentType} />
          )
        }
      />
      <ResponsiveScrollView contentContainerStyle={styles.page}>
        <HistoryReceipt
          order={order}
          showTransferFee={isPaidOutByBank && user.withdrawalBankAccount.intraBank !== true}
        />
      </ResponsiveScrollView>
      {!isInHistory && <BackToMarketButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 16 },
});

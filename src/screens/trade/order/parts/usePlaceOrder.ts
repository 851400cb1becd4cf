import { Alert, showSnackBar, type Amount } from 'kestrova-native-ui';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { openOrderReceipt } from '@/widgets/orders/openOrderReceipt';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { placeOrder, type PlacedOrder } from '../documents';
import { checkAmount, type CheckedAmount } from '../rules/amount';
import type { SettledOrder } from '../rules/order';
import { isPaidAtOnce } from '../rules/payment';

const { CREATE_ORDER_SUCCESS, CREATE_ORDER_FAILURE } = GA4_EVENTS.ORDER;

/** A sale can't be taken back. */
const confirmSale = (volume: Amount) =>
  new Promise<boolean>((resolve) =>
    Alert.confirm(
      translate('trade:sell_confirmation'),
      translate('trade:sell_confirmation_desc', {
        amount: volume.toString(),
        currency: volume.currency,
      }),
      {
        positive: { text: translate('submit'), onPress: () => resolve(true) },
        negative: { text: translate('cancel'), onPress: () => resolve(false) },
      },
    ),
  );

function openPlaced({ id, paymentResult }: PlacedOrder, isAwaited: boolean) {
  if (isAwaited) return NavigationService.navigate('PendingOrderModal', { orderId: id });
  const { responseCode, responseMessage } = paymentResult ?? {};
  if (paymentResult && responseCode !== 'SUCCESS' && responseMessage) {
    showSnackBar(responseMessage, { status: 'error' });
  }
  openOrderReceipt(id);
}

/** Sends an order as it stands at the press, and leads to its payment or its receipt. */
export const usePlaceOrder = ({ side, ...market }: Omit<CheckedAmount, 'baseAmount'>) =>
  useSubmit(async ({ order, baseAmount, volume, total }: SettledOrder) => {
    if (side === 'sell' && !(await confirmSale(volume))) return;
    if (!checkAmount({ side, baseAmount, ...market })) return;
    const placed = await blocking(placeOrder(side, order));
    Analytics.trackFirebaseEvent(placed ? CREATE_ORDER_SUCCESS : CREATE_ORDER_FAILURE, {
      side,
      market: volume.currency + total.currency,
      payment_type: order.paymentType,
      value: Number(total.value),
    });
    if (!placed) return;
    // The member may have gone back already while the order was sent.
    if (NavigationService.getActivePageName() === 'TradeDetail') NavigationService.back();
    const isAwaited = side === 'buy' && !isPaidAtOnce(order.paymentType);
    requestAnimationFrame(() => openPlaced(placed, isAwaited));
  });

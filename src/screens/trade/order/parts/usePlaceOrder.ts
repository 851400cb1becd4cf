import { Alert, showSnackBar, type Amount } from 'kestrova-native-ui';
import type { OrderSide } from '@/api/money/orders';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { checkAmount, type Bound } from '@/widgets/orders/amountCheck';
import { openOrderReceipt } from '@/widgets/orders/openOrderReceipt';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { refreshBalance, useSendOrder, wantedBy } from '../operations';
import type { SettledOrder } from '../rules/order';
import { isPaidAtOnce } from '../rules/payment';

const { CREATE_ORDER_SUCCESS, CREATE_ORDER_FAILURE } = GA4_EVENTS.ORDER;

/** A sale can't be taken back. */
const confirmSale = (volume: Amount) =>
  Alert.ask(
    translate('trade:sell_confirmation'),
    translate('trade:sell_confirmation_desc', {
      amount: volume.toString(),
      currency: volume.currency,
    }),
    { yes: translate('submit') },
  );

type Placed = {
  id: string;
  /** How a payment went that was taken with the order. */
  paymentResult?: { responseCode: string | null; responseMessage: string | null } | null;
};

function openPlaced({ id, paymentResult }: Placed, isAwaited: boolean) {
  if (isAwaited) return NavigationService.navigate('PendingOrderModal', { orderId: id });
  const { responseCode, responseMessage } = paymentResult ?? {};
  if (paymentResult && responseCode !== 'SUCCESS' && responseMessage) {
    showSnackBar(responseMessage, { status: 'error' });
  }
  openOrderReceipt(id);
}

/** Sends an order as it stands at the press, and leads to its payment or its receipt. */
export function usePlaceOrder(side: OrderSide, bounds: Bound[], onUnknown: () => void) {
  const sendOrder = useSendOrder(onUnknown);
  return useSubmit(async ({ order, baseAmount, volume, total }: SettledOrder) => {
    if (side === 'sell' && !(await confirmSale(volume))) return;
    if (!checkAmount(baseAmount.value, bounds)) return;
    const placed = await blocking(sendOrder(wantedBy(side, order), order));
    void refreshBalance(order.quoteAmount.currency);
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
}

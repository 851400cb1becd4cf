import {
  HeaderCloseButton,
  LoadingListWithCountdown,
  QoxButton,
  showSnackBar,
  THREE_SECOND,
  useResponsive,
} from 'kestrova-native-ui';
import { useEffect } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { backToMarket } from '@/widgets/links/backToMarket';
import { DiscardOrderButton } from '@/widgets/orders/DiscardOrderButton';
import { openOrderReceipt } from '@/widgets/orders/openOrderReceipt';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { GET_PENDING_ORDER, payableOrder } from './operations';
import { BankTransfer } from './parts/BankTransfer';
import { PaymentCountdown } from './parts/PaymentCountdown';
import { PaymentNotices } from './parts/PaymentNotices';
import { StorePayment } from './parts/StorePayment';

/** Time for the screen to close before the snack bar tells why. */
const CLOSING_MS = 1000;

/** Tells how to pay a buy order outside of the app, and waits until the money has arrived. */
export function PendingOrderScreen({ route }: ScreenProps<'PendingOrderModal'>) {
  const t = useTranslate();
  const { isMobile } = useResponsive();
  const { isAuth } = useAuth();
  const { orderId } = route.params;
  const { data, error, refetch } = usePollingQuery(GET_PENDING_ORDER, {
    variables: { orderId },
    pollInterval: THREE_SECOND,
    skip: !isAuth,
    allowPartial: true,
  });
  const order = data?.me?.order;
  const hasMovedOn = order?.status !== undefined && order.status !== 'PENDING';
  // A partial result may lack the bank or a part of the sum, and nobody can pay by that. The next poll comes soon.
  const pending = data && !hasMovedOn ? payableOrder(data) : undefined;

  useEffect(() => {
    if (hasMovedOn) openOrderReceipt(orderId);
  }, [hasMovedOn, orderId]);

  const hasNothing = !order;
  useEffect(() => {
    if (!error || !hasNothing) return;
    NavigationService.dismissAll();
    setTimeout(() => showSnackBar(errorsToMessage(error), { status: 'error' }), CLOSING_MS);
  }, [error, hasNothing]);

  const Instructions = pending?.paymentType === PAYMENT_METHOD.ATM ? BankTransfer : StorePayment;
  return (
    <Screen
      header={{
        headerLeft: () => <HeaderCloseButton onPress={NavigationService.dismissAll} />,
        // What the member has to know before discarding an order depends on how it is paid.
        headerRight: () =>
          !hasMovedOn &&
          order?.paymentType !== undefined && (
            <DiscardOrderButton orderId={orderId} paymentType={order.paymentType} />
          ),
      }}
      foot={isMobile && <QoxButton title={t('back_to_market')} onPress={backToMarket} />}
      style={{ gap: 24 }}
    >
      <ReceiptCard>
        <Loaded
          query={{ data: pending, loading: !data || hasMovedOn, error, refetch }}
          placeholder={<LoadingListWithCountdown />}
        >
          {(payable) => (
            <>
              <PaymentCountdown order={payable} />
              <Instructions order={payable} />
            </>
          )}
        </Loaded>
      </ReceiptCard>
      {pending && <PaymentNotices paymentType={pending.paymentType} />}
    </Screen>
  );
}

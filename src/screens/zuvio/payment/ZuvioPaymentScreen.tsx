import { MLoadingSpinner } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps, Screens } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { ReceiptHead } from '@/widgets/history/ReceiptHead';
import { ContactUs } from '@/widgets/links/ContactUs';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useMissing } from '@/widgets/page/useMissing';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { PAYMENT_STATE } from '../rules';
import { usePay, useZuvioPayment } from './operations';
import { openReceipt } from './openReceipt';
import { PaymentForm } from './parts/PaymentForm';

/** Shows what a request asks for, and pays it out of the balance of its coin. */
export function ZuvioPaymentScreen({ route }: ScreenProps<'ZuvioPayment'>) {
  const { id, isFromQrcode } = route.params;
  const payment = useZuvioPayment('MarketScreen', { id });
  useMissing(payment.error, NavigationService.reset);
  // It may have been paid, or have run out, in the meantime.
  useOnReturn(() => void payment.refetch());
  // Whoever comes back from the receipt may be faster than the next answer.
  const [paidId, setPaidId] = useState<string>();

  if (paidId === id || payment.data?.state === PAYMENT_STATE.CUSTOMER_PAID) {
    return (
      <Screen>
        <Paid id={id} isFromQrcode={isFromQrcode} />
      </Screen>
    );
  }
  if (payment.data?.state === PAYMENT_STATE.PENDING) {
    return (
      <PaymentForm
        payment={payment.data}
        isLoading={payment.loading}
        isFromQrcode={isFromQrcode}
        onPaid={() => setPaidId(id)}
      />
    );
  }
  return (
    <Screen>
      <Loaded query={payment}>{() => <NotPayable reason="zuvio:error.qrcode_invalid" />}</Loaded>
    </Screen>
  );
}

/** After a payment whose answer got lost, the member gets the receipt and returns to the merchant as usual. */
function Paid({ id, isFromQrcode }: Screens['ZuvioPayment']) {
  const [isLookedFor, setIsLookedFor] = useState(true);
  const { reconcile } = usePay();
  const found = useEffectEvent(({ data: paid }: Awaited<ReturnType<typeof reconcile>>) => {
    if (paid) openReceipt(paid, isFromQrcode);
    setIsLookedFor(false);
  });
  const look = useEffectEvent(() => reconcile(id));
  useEffect(() => void look().then(found), []);
  return isLookedFor ? <MLoadingSpinner /> : <NotPayable reason="zuvio:error.customer_paid" />;
}

function NotPayable({ reason }: { reason: TextKey }) {
  const t = useTranslate();
  return (
    <>
      <ReceiptCard>
        <ReceiptHead status="FAILURE" title={t(reason)} />
      </ReceiptCard>
      <ContactUs />
    </>
  );
}

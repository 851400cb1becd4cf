import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { ReceiptHead } from '@/widgets/history/ReceiptHead';
import { ContactUs } from '@/widgets/links/ContactUs';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useMissing } from '@/widgets/page/useMissing';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { PAYMENT_STATE } from '../rules';
import { useZuvioPayment } from './documents';
import { PaymentForm } from './parts/PaymentForm';

/** Shows what a request asks for, and pays it out of the balance of its coin. */
export function ZuvioPaymentScreen({ route }: ScreenProps<'ZuvioPayment'>) {
  const { id, isFromQrcode } = route.params;
  const payment = useZuvioPayment('MarketScreen', { id });
  useMissing(payment.error, NavigationService.reset);
  // It may have been paid, or have run out, in the meantime.
  useOnReturn(() => void payment.refetch());

  if (payment.data?.state === PAYMENT_STATE.PENDING) {
    return <PaymentForm payment={payment.data} isFromQrcode={isFromQrcode} />;
  }
  return (
    <Screen>
      <Loaded query={payment}>{({ state }) => <NotPayable state={state} />}</Loaded>
    </Screen>
  );
}

function NotPayable({ state }: { state: string | null }) {
  const t = useTranslate();
  const isPaid = state === PAYMENT_STATE.CUSTOMER_PAID;
  return (
    <>
      <ReceiptCard>
        <ReceiptHead
          status="FAILURE"
          title={t(isPaid ? 'zuvio:error.customer_paid' : 'zuvio:error.qrcode_invalid')}
        />
      </ReceiptCard>
      <ContactUs />
    </>
  );
}

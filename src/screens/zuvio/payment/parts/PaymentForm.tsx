import { Alert, BigNumber, Checkbox, QoxButton } from 'kestrova-native-ui';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useAgreement } from '@/widgets/form/useAgreement';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { sendZuvioPaymentOTP, useAsset, usePay, type ZuvioPaymentTransaction } from '../operations';
import { openReceipt } from '../openReceipt';
import { PaymentCard } from './PaymentCard';

const SCREEN = 'ZuvioPaymentScreen';
const { trackFirebaseEvent } = Analytics;
const EVENTS = GA4_EVENTS.ZUVIO;

type PaymentFormProps = {
  payment: ZuvioPaymentTransaction;
  /** Whether it is being asked for anew. */
  isLoading: boolean;
  isFromQrcode?: boolean;
  onPaid: () => void;
};

export function PaymentForm({ payment, isLoading, isFromQrcode, onPaid }: PaymentFormProps) {
  const t = useTranslate();
  const { id, amount } = payment;
  const currency = payment.currency!;
  const { data: asset, refetch } = useAsset(SCREEN, { currency });
  useOnReturn(() => void refetch());
  const [isAgreed, setIsAgreed] = useAgreement([id, amount, currency]);
  const pay = usePay(() => setIsAgreed(false));

  async function confirm() {
    trackFirebaseEvent(EVENTS.PAY_SUBMIT, { currency });
    // A balance that isn't known refuses nothing; the server will.
    if (new BigNumber(amount ?? NaN).gt(asset?.balance ?? NaN)) {
      return Alert.alert('', t('trade:insufficient_balance'));
    }
    await confirmByCode({
      title: t('preference:two_factor.confirmation_code'),
      reconcile: () => pay.reconcile(id),
      async send() {
        trackFirebaseEvent(EVENTS.PAY_SEND_OTP);
        const outcome = await sendZuvioPaymentOTP(SCREEN, { payInput: { id } });
        trackFirebaseEvent(
          outcome.data ? EVENTS.PAY_SEND_OTP_SUCCESS : EVENTS.PAY_SEND_OTP_FAILURE,
        );
        return outcome;
      },
      async act(otpInput) {
        trackFirebaseEvent(EVENTS.PAY);
        const outcome = await pay(id, otpInput);
        trackFirebaseEvent(outcome.data ? EVENTS.PAY_SUCCESS : EVENTS.PAY_FAILURE);
        return outcome;
      },
      onDone(paid) {
        onPaid();
        openReceipt(paid, isFromQrcode);
      },
    });
  }

  return (
    <Screen
      foot={
        <QoxButton
          title={t('zuvio:pay.confirm')}
          disabled={!isAgreed || isLoading}
          onPress={() => void confirm()}
        />
      }
    >
      <PaymentCard payment={payment} balance={asset === null ? '0' : asset?.balance} />
      <Checkbox
        variant="large"
        value={isAgreed}
        onSelect={setIsAgreed}
        label={t('zuvio:pay.agreement')}
      />
    </Screen>
  );
}

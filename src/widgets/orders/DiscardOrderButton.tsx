import { Alert, HeaderButtons } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { GET_FIAT_BALANCE } from '@/api/operations/balances';
import { mutation } from '@/api/operations/mutation';
import { useStream } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { mailToCustomerService } from '@/widgets/links/customerService';
import { blocking } from '@/widgets/form/useSubmit';
import { openOrderReceipt } from './openOrderReceipt';

const cancelOrder = mutation(
  '_CancelOrder',
  graphql(`
    mutation CancelOrder($orderId: ID!) {
      cancelOrder(orderId: $orderId)
    }
  `),
  { refetch: [GET_FIAT_BALANCE], refetchWith: () => ({ currency: 'TWD' }) },
);

/** By payment type: the warning before an order is discarded, and the subject of a mail about one that is paid. */
const TEXTS: Record<string, { message: TextKey; mail?: TextKey }> = {
  ATM: {
    message: 'order:discard_confirmation.message.ATM',
    mail: 'order:report_order_issue_email_title.ATM',
  },
  SEVEN_ELEVEN: {
    message: 'order:discard_confirmation.message.SEVEN_ELEVEN',
    mail: 'order:report_order_issue_email_title.SEVEN_ELEVEN',
  },
  HILIFE: { message: 'order:discard_confirmation.message.HILIFE' },
};

type DiscardOrderButtonProps = { orderId: string; paymentType: string | null };

/** Stands in the header of a screen that shows a buy order which awaits its payment. */
export function DiscardOrderButton({ orderId, paymentType }: DiscardOrderButtonProps) {
  const t = useTranslate();
  const { setPendingOrderStatus } = useStream();
  const { message, mail } = TEXTS[paymentType ?? ''] ?? {};

  async function discard() {
    if (!(await blocking(cancelOrder('DiscardOrderButton', { orderId })))) return;
    setPendingOrderStatus('cancelled');
    openOrderReceipt(orderId);
  }

  const confirm = () =>
    Alert.confirm(t('order:discard_confirmation.title'), message ? t(message) : '', {
      positive: { text: t('discard'), style: 'destructive', onPress: () => void discard() },
      neutral: mail && {
        text: t('order:report_order_issue'),
        onPress: () => void mailToCustomerService(t(mail)),
      },
      negative: { text: t('cancel') },
    });

  return (
    <HeaderButtons>
      <HeaderButtons.Item title={t('discard')} onPress={confirm} />
    </HeaderButtons>
  );
}

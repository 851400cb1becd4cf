import { HeaderCloseButton, QoxButton } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps, Screens } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { PAYMENT_STATE } from '../rules';
import { useReturnToMerchant } from '../useReturnToMerchant';
import { useTransaction } from './operations';
import { AgentReceipt } from './parts/AgentReceipt';
import { CustomerReceipt } from './parts/CustomerReceipt';

/** Right after a payment nothing lies beneath that is of use any more. */
const toTabs = {
  headerLeft: () => <HeaderCloseButton onPress={() => NavigationService.reset()} />,
};

type Customer = ScreenProps<
  | 'HistoryZuvioCustomerPaymentTransactionDetail'
  | 'HistoryZuvioCustomerPaymentTransactionDetailModal'
>;

type New = Screens['HistoryZuvioCustomerPaymentTransactionDetailModal'];

/** What the payer gets to see: out of the history, or right after paying, when a merchant may want them back. */
export function HistoryZuvioCustomerPaymentTransactionDetailScreen({ route }: Customer) {
  const t = useTranslate();
  const isNew = route.name === 'HistoryZuvioCustomerPaymentTransactionDetailModal';
  const { transactionId: id, isFromQrcode, ...merchant }: New = route.params;
  const query = useTransaction('HistoryZuvioCustomerPaymentTransactionDetailScreen', { id });
  // It may have been paid, or have run out, on the page that "Pay Now" opens.
  useOnReturn(() => void query.refetch());
  const state = query.data?.state;
  useReturnToMerchant(isNew && !isFromQrcode ? { ...merchant, state } : undefined);

  const payNow = () =>
    NavigationService.navigate('ZuvioPaymentModal', {
      screen: 'ZuvioPayment',
      params: { id, isFromQrcode: true },
    });
  return (
    <ReceiptScreen
      query={query}
      header={isNew ? toTabs : undefined}
      foot={
        !isNew &&
        state === PAYMENT_STATE.PENDING && (
          <QoxButton title={t('zuvio:history.pay_now')} onPress={payNow} />
        )
      }
    >
      {(transaction) => <CustomerReceipt transaction={transaction} />}
    </ReceiptScreen>
  );
}

type Agent = ScreenProps<
  'HistoryZuvioAgentPaymentTransactionDetail' | 'HistoryZuvioAgentPaymentTransactionDetailModal'
>;

/** What the agent gets to see of the same payment. */
export const HistoryZuvioAgentPaymentTransactionDetailScreen = ({ route }: Agent) => (
  <ReceiptScreen
    query={useTransaction('HistoryZuvioAgentPaymentTransactionDetailScreen', {
      id: route.params.transactionId,
    })}
    header={route.name === 'HistoryZuvioAgentPaymentTransactionDetailModal' ? toTabs : undefined}
  >
    {(transaction) => <AgentReceipt transaction={transaction} />}
  </ReceiptScreen>
);

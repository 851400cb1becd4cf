import { HeaderCloseButton } from 'kestrova-native-ui';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { useSubscription } from './operations';
import { HistoryLendingReceipt } from './parts/HistoryLendingReceipt';
import { HistoryNotice } from './parts/Notice';

type Props = ScreenProps<'HistoryLendingDetail' | 'HistoryLendingDetailModal'>;

const toYield = {
  headerLeft: () => <HeaderCloseButton onPress={() => NavigationService.reset('YieldTab')} />,
};

/** The receipt of a subscription to a yield product: out of the history, or right after subscribing. */
export function HistoryLendingDetailScreen({ route: { name, params } }: Props) {
  const isNew = name === 'HistoryLendingDetailModal';
  const { subscriptionId } = params;
  return (
    <ReceiptScreen
      query={useSubscription('HistoryLendingDetailScreen', { subscriptionId })}
      header={isNew ? toYield : undefined}
    >
      {(subscription) => (
        <>
          <HistoryLendingReceipt subscription={subscription} />
          {isNew && <HistoryNotice area="yield" tab="HistoryLending" />}
        </>
      )}
    </ReceiptScreen>
  );
}

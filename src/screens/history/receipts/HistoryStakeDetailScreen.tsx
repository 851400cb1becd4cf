import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { HistoryStakeReceipt } from './parts/HistoryStakeReceipt';
import { HistoryNotice } from './parts/Notice';

/** The receipt of a stake that has just been made, as the server answered. */
export const HistoryStakeDetailScreen = ({ route }: ScreenProps<'HistoryStakeDetailModal'>) => (
  <Screen>
    <HistoryStakeReceipt stake={route.params.stakeData} />
    <HistoryNotice area="stake" tab="HistoryStake" />
  </Screen>
);

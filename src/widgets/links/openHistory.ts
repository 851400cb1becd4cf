import { NavigationService } from '@/services/navigation';

type Tab =
  'HistoryOrder' | 'HistoryTransaction' | 'HistoryLending' | 'HistoryStake' | 'HistoryZuvio';

/** Opens the member's records at one of their lists. */
export const openHistory = (tab: Tab) =>
  NavigationService.navigate('HistoryModal', { screen: 'History', params: { screen: tab } });

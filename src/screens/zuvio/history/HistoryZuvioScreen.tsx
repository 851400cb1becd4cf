import { QoxListItem, TabPills, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { exactText } from '@/api/money/amountText';
import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { HistoryList } from '@/widgets/history/HistoryList';
import { HistoryNoRecords } from '@/widgets/history/HistoryNoRecords';
import { minuteText } from '@/widgets/history/times';
import { Loaded } from '@/widgets/page/Loaded';
import { PagedList } from '@/widgets/page/PagedList';
import { getCollections, getPayments, getRewards, type Reward } from './operations';
import { collectionItem, paymentItem } from './items';

const { navigate } = NavigationService;

const LISTS = {
  payment: () => (
    <HistoryList
      pages={getPayments('HistoryZuvioCustomerPaymentTransactionScreen')}
      itemOf={paymentItem}
      onPress={({ id }) =>
        navigate('HistoryZuvioCustomerPaymentTransactionDetail', { transactionId: id })
      }
    />
  ),
  collection: () => (
    <HistoryList
      pages={getCollections('HistoryZuvioAgentPaymentTransactionScreen')}
      itemOf={collectionItem}
      onPress={({ id }) =>
        navigate('HistoryZuvioAgentPaymentTransactionDetail', { transactionId: id })
      }
    />
  ),
  reward: () => (
    <PagedList
      pages={getRewards('HistoryZuvioCustomerRebatePaymentTransactionScreen')}
      renderEntry={(reward) => <RewardItem {...reward} />}
      empty={<HistoryNoRecords />}
      reloadsOnReturn={false}
    />
  ),
};

type Kind = keyof typeof LISTS;

const ALL: Kind[] = ['payment', 'collection', 'reward'];

/** What the member paid by scanning, collected as an agent, and was rewarded with. */
export const HistoryZuvioScreen = () => (
  <Loaded query={useProfile()}>{({ user }) => <Payments isAgent={user.isZuvioAgent} />}</Loaded>
);

function Payments({ isAgent }: { isAgent?: boolean }) {
  const t = useTranslate();
  const [kind, setKind] = useState<Kind>('payment');
  const kinds = ALL.filter((each) => each !== 'collection' || isAgent);
  const List = LISTS[kind];
  return (
    <>
      <TabPills
        items={kinds.map((value) => ({ value, label: t(`zuvio:history.tabs.${value}`) }))}
        value={kind}
        onSelect={setKind}
      />
      <List />
    </>
  );
}

function RewardItem({ rebateCurrency, rebate, paidAt }: Reward) {
  const emphasised = { fontWeight: '500', color: useTheme().palette.highlightedTextColor } as const;
  return (
    <QoxListItem
      allowsSelection={false}
      text={rebateCurrency ?? ''}
      textStyle={emphasised}
      value={exactText(rebate)}
      valueStyle={emphasised}
      detailText={minuteText(paidAt)}
    />
  );
}

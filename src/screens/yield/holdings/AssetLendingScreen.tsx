import { Bib, readNumber, ResponsiveView } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Empty } from '@/widgets/page/Empty';
import { PinnedTabsList } from '@/widgets/page/PinnedTabsList';
import { usePages } from '@/widgets/page/usePages';
import { useMemberMetrics } from '@/widgets/staking/memberMetrics';
import { useLendingBalances } from '../operations';
import { BalanceCard } from '../parts/BalanceHeader';
import { KINDS, type Kind } from '../rules';
import { holdingPages } from './operations';
import { BalanceCarousel } from './parts/BalanceCarousel';
import { SubscriptionRow } from './parts/SubscriptionRow';

const PAGE_SIZE = 50;

/** What the member has put into yield products. */
export function AssetLendingScreen() {
  const t = useTranslate();
  const [kind, setKind] = useState<Kind>('lending');
  const balances = useLendingBalances('AssetLendingScreen');
  const metrics = useMemberMetrics();
  const list = usePages({
    pages: holdingPages('AssetLendingScreen', { kind }),
    pageSize: PAGE_SIZE,
    question: kind,
  });
  const held = balances.data?.filter(({ balance }) => readNumber(balance)?.gt(0)) ?? [];

  const header = (
    <View style={styles.header}>
      <Bib />
      <ResponsiveView style={styles.column}>
        <BalanceCard balances={balances.data} />
      </ResponsiveView>
      {held.length > 0 && (
        <ResponsiveView>
          <BalanceCarousel balances={held} />
        </ResponsiveView>
      )}
    </View>
  );
  return (
    <PinnedTabsList
      header={header}
      tabs={{ items: KINDS, value: kind, onSelect: setKind }}
      hasPills
      list={list}
      renderEntry={(holding) => (
        <SubscriptionRow holding={holding} staked={metrics.data?.stakedAmount} />
      )}
      empty={
        <Empty
          title={t('yield:empty_title')}
          desc={t('yield:empty_content')}
          buttonText={t('yield:empty_button')}
          handlePress={() => NavigationService.navigate('YieldTab')}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingVertical: 12 },
  column: { paddingHorizontal: 16 },
});

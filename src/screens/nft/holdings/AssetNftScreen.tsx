import { ResponsiveView, Text, useResponsive } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { PagedList } from '@/widgets/page/PagedList';
import { ownedPages } from './operations';
import { toQuestion, type Filter } from './filter';
import { FilterControls } from './parts/FilterControls';
import { HiddenTip } from './parts/HiddenTip';
import { NftGridItem } from './parts/NftGridItem';
import { ReceiveNftButton } from './parts/ReceiveNftButton';

/** The member's NFTs. */
export function AssetNftScreen() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { hasNft } = useUserProfilesCache().data.user;
  const [filter, setFilter] = useState<Filter>({});
  const question = toQuestion(filter);
  return (
    <View style={styles.page}>
      <ResponsiveView style={[styles.top, isDesktop && styles.wideTop]}>
        <View style={styles.controls}>
          {isDesktop && (
            <Text size="title" style={styles.title}>
              {t('nft:my_nfts')}
            </Text>
          )}
          {hasNft && <FilterControls filter={filter} onChange={setFilter} />}
        </View>
        {isDesktop && <ReceiveNftButton />}
      </ResponsiveView>
      <View style={styles.grid}>
        <PagedList
          pages={ownedPages('AssetNftScreen', question)}
          question={JSON.stringify(question)}
          columns={isDesktop ? 4 : 2}
          roomBelow={isDesktop ? 0 : 64}
          renderEntry={(nft) => <NftGridItem item={nft} />}
          empty={
            <Text centred style={styles.empty}>
              {t('nft:no_nfts_yet')}
            </Text>
          }
        />
        {!isDesktop && (
          <View style={styles.floating}>
            <ReceiveNftButton />
          </View>
        )}
      </View>
      {filter.hide && <HiddenTip />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  wideTop: { paddingRight: 16 },
  controls: { flex: 1, gap: 16, paddingVertical: 16 },
  title: { paddingHorizontal: 12 },
  grid: { flex: 1 },
  empty: { margin: 'auto', padding: 64, fontSize: 17 },
  floating: { position: 'absolute', right: 16, bottom: 16 },
});

import { Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { NftImage } from '@/widgets/nft/NftImage';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { MediaPage } from '../parts/MediaPage';
import { Description, Fact, Section } from '../parts/texts';
import { useMarketItem } from './operations';
import { AmountAndPrice } from './parts/AmountAndPrice';
import { BuyBar } from './parts/BuyBar';
import { LevelTip } from './parts/LevelTip';
import { SaleCountdown } from './parts/SaleCountdown';
import { Source } from './parts/Source';
import { chosenAmount, closedBy, timeOf } from './rules';
import { useMissing } from './useMissing';
import { useNow } from './useNow';

/** One item on sale, and how many pieces of it to buy. */
export function NftMarketDetailScreen({ route }: ScreenProps<'NftMarketDetail'>) {
  const { collectionId, marketId } = route.params;
  const t = useTranslate();
  const query = useMarketItem(marketId);
  useMissing(query.error);
  useOnReturn(() => void query.refetch());
  const [picked, setPicked] = useState('1');
  const item = query.data?.item;
  const [start, end] = [item?.publicSaleStartAt, item?.publicSaleEndAt].map((time) => timeOf(time));
  const now = useNow(start, end);
  const openCollection = () => NavigationService.navigate('NftMarketCollection', { collectionId });

  const page = (
    <Loaded query={query}>
      {({ item: shown, collection }) => {
        const state = closedBy(shown, now);
        const amount = chosenAmount(shown, state, picked);
        const chain = getProtocolObj(collection.network);
        return (
          <MediaPage
            title={shown.name ?? ''}
            media={shown}
            onBack={openCollection}
            onRefresh={query.refetch}
            foot={
              <BuyBar
                item={shown}
                collectionId={collectionId}
                chain={chain}
                state={state}
                amount={amount}
              />
            }
          >
            <Pressable role="link" onPress={openCollection} style={styles.collection}>
              <NftImage {...collection} style={styles.mark} />
              <Text>{collection.name}</Text>
            </Pressable>
            <Text size="title" aria-level={1}>
              {shown.name}
            </Text>
            <Source name={shown.marketSource} />
            {state === 'upcoming' && start ? (
              <SaleCountdown start={start} />
            ) : (
              <AmountAndPrice
                item={shown}
                amount={amount}
                setAmount={setPicked}
                isClosed={state !== undefined}
              />
            )}
            <LevelTip />
            <Description title={t('nft:nft_description')} text={shown.description} />
            <Section title={t('nft:details')}>
              <Fact label={t('nft:protocol')} value={chain.name} />
            </Section>
          </MediaPage>
        );
      }}
    </Loaded>
  );
  return query.data ? page : <Screen>{page}</Screen>;
}

const styles = StyleSheet.create({
  collection: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  mark: { width: 32, height: 32, borderRadius: 8 },
});

import { QoxList, Text } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOwnedCollections } from './operations';
import { ChoiceRow } from './parts/ChoiceRow';
import { CollectionPicture } from './parts/CollectionPicture';

/** Chooses one of the collections that the member has something of. */
export function CollectibleSelectionScreen({ route }: ScreenProps<'CollectibleSelectionModal'>) {
  const t = useTranslate();
  const collections = useOwnedCollections('CollectibleSelectionScreen');
  return (
    <Screen kind="list">
      <Loaded query={collections}>
        {(known) => (
          <QoxList
            data={known}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <ChoiceRow
                picture={<CollectionPicture {...item} />}
                name={item.name ?? ''}
                count={item.count}
                onChosen={() => route.params.onCompleted(item)}
              />
            )}
            ListEmptyComponent={
              <Text centred style={styles.empty}>
                {t('nft:no_nfts_yet')}
              </Text>
            }
          />
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ empty: { padding: 64, fontSize: 17 } });

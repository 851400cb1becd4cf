import { CopyableLink, ProtocolIcon, showSnackBar, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import type { NftOwnership } from '../../operations';
import { Description, Fact, Section } from '../../parts/texts';
import { NftActions } from './NftActions';

export type OwnedProps = { owned: NftOwnership; chain: ReturnType<typeof getProtocolObj> };

/** All that is known of an NFT. */
export function NftFacts({ owned, chain }: OwnedProps) {
  const t = useTranslate();
  const { nft, collection } = owned;
  const properties = nft?.properties ?? [];
  const contract = collection?.token;
  return (
    <>
      <View style={styles.top}>
        {chain.name && (
          <View style={styles.chain}>
            <ProtocolIcon name={chain.key} size="XS" />
            <Text>{chain.name}</Text>
          </View>
        )}
        <NftActions owned={owned} />
      </View>
      <Text size="title" aria-level={1}>
        {nft?.name}
      </Text>
      <Text>{collection?.name}</Text>
      <Description title={t('nft:nft_description')} text={nft?.description} />
      <Description title={t('nft:collection_description')} text={collection?.description} />
      {properties.length > 0 && (
        <Section title={t('nft:properties')}>
          <View style={styles.properties}>
            {properties.map((property, index) => (
              <NftPropertyCard key={index} item={property} />
            ))}
          </View>
        </Section>
      )}
      <Section title={t('nft:details')}>
        {!!nft?.tokenId && <Fact label={t('nft:token_id')} value={nft.tokenId} />}
        {!!contract && (
          <>
            <Text>{t('nft:contract_address')}</Text>
            <CopyableLink
              url={chain.explorerUrl && chain.explorerUrl + encodeURIComponent(contract)}
              onCopy={() => showSnackBar(t('common:copied'))}
            >
              {contract}
            </CopyableLink>
          </>
        )}
      </Section>
    </>
  );
}

type Property = { trait: string | null; value: string | null };

const NftPropertyCard = ({ item }: { item: Property }) => (
  <View style={styles.property}>
    <Text size="small">{item.trait}</Text>
    <Text tone="strong" bold>
      {item.value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 36, marginBottom: 12 },
  chain: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingLeft: 4,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: 16,
  },
  properties: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
  },
  property: {
    justifyContent: 'center',
    gap: 2,
    width: '49%',
    minHeight: 70,
    padding: 12,
    borderRadius: 6,
    backgroundColor: '#f4f5f9',
  },
});

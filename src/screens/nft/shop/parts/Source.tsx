import { Drawing, Text, type Artwork } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

const SHIP: Artwork = {
  view: [16, 16],
  outlines: [
    { d: 'M0 8a8 8 0 1 1 16 0a8 8 0 1 1 -16 0z', fill: '#2081E2' },
    { d: 'M3.6 8.2l3.2 -4.9v4.9zM7.6 3.2q3.4 2 2 5h-2z', fill: '#fff' },
    { d: 'M2.8 9.2h10.4q-.9 3 -3.2 3h-4.4q-2.2 0 -2.8 -3z', fill: '#fff' },
  ],
};

const IconOpensea = ({ size = 16 }) => <Drawing art={SHIP} width={size} height={size} />;

/** Who offers an item, when it isn't the brokerage itself. */
export function Source({ name }: { name: string | null | undefined }) {
  const t = useTranslate();
  if (name === 'OPENSEA') {
    return (
      <View style={styles.line}>
        <Text>{t('nft_market:listed_from')}</Text>
        <IconOpensea />
      </View>
    );
  }
  if (name !== 'PARTNER' && name !== 'PARTNER_ZIVUD') return null;
  return (
    <Text>
      {t('nft_market:published_by')} <Text bold>{t('nft_market:third_party')}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 6 } });

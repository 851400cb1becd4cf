import { Bib, Card, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { ItemLine } from '../../parts/ItemLine';
import type { NftContact } from '../operations';

type SendingCardProps = {
  nft: ComponentProps<typeof ItemLine>['item'] & { tokenId: string | null };
  contact: NftContact;
  /** In QOX. */
  fee: string;
};

/** An NFT on its way to a contact. */
export function SendingCard({ nft, contact, fee }: SendingCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <>
      <Bib />
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <ItemLine item={nft} />
          <Separator variant="narrow" />
          <MComboRow label={t('nft:token_id')} value={nft.tokenId} />
          <MComboRow label={t('transaction:to')} value={contact.name} />
          <Text selectable tone="strong" style={styles.address}>
            {contact.address}
          </Text>
          {!!contact.networkName && (
            <MComboRow label={t('contact:protocol')} value={contact.networkName.toUpperCase()} />
          )}
          <MComboRow label={t('transaction:fee')} value={`${fee} QOX`} />
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 2, padding: 16 },
  address: { textAlign: 'right' },
});

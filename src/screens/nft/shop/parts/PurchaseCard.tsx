import { Bib, Card, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import { ItemLine } from '../../parts/ItemLine';
import type { usePurchase } from '../operations';
import { inTwd, type costOf } from '../rules';

type PurchaseCardProps = NonNullable<ReturnType<typeof usePurchase>['data']> & {
  amount: string;
  cost: ReturnType<typeof costOf>;
  /** Whether the balance doesn't cover it. */
  isShort: boolean;
};

/** What is bought, where it goes, what it costs and what pays for it. */
export function PurchaseCard({
  item,
  collection,
  balance,
  address,
  amount,
  cost,
  isShort,
}: PurchaseCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const chain = getProtocolObj(collection.network);
  const tone = isShort ? 'accent' : 'plain';
  return (
    <>
      <Bib />
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <ItemLine item={item} />
          <Separator variant="narrow" />
          <MComboRow label={t('nft_market:amount')} value={amount || '–'} />
          <MComboRow label={t('transaction:to')} value="My Kestrova wallet" />
          <Text selectable tone="strong" style={styles.right}>
            {address}
          </Text>
          {!!chain.name && (
            <MComboRow label={t('contact:protocol')} value={chain.name.toUpperCase()} />
          )}
          {cost && (
            <>
              <Separator variant="narrow" />
              <MComboRow
                label={t('trade:total')}
                valueView={
                  <Text size="figure" tone="accent" style={styles.right}>
                    {inTwd(cost.total)}
                  </Text>
                }
              />
              <MComboRow label={t('nft_market:list_price')} value={inTwd(cost.list)} />
              <MComboRow label={t('nft:fee')} value={inTwd(cost.fee)} />
            </>
          )}
          <MComboRow
            label={t('nft_market:payment_method')}
            valueView={
              <>
                <Text tone="strong" bold style={styles.right}>
                  {t('trade:payment_type_TWD_BALANCE')}
                </Text>
                <Text size="small" tone={tone} style={styles.right}>
                  {t('nft_market:twd_balance_available', { value: inTwd(balance) })}
                </Text>
                {isShort && (
                  <Text size="small" tone={tone} style={styles.right}>
                    {t('nft_market:insufficient_balance')}
                  </Text>
                )}
              </>
            }
          />
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 2, padding: 16 },
  right: { textAlign: 'right' },
});

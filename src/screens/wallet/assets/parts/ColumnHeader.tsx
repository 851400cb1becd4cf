import {
  Alert,
  IconButton,
  Separator,
  Text,
  Toggle,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useFiatCurrency } from '@/api/records/currencies';
import { updateRecord, useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { leastShown } from '../rules';
import { columns } from './columns';

/** The switch that leaves out small amounts, and the headings of the columns. */
export function ColumnHeader({ hasReturn }: { hasReturn: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { hideMicroAssets } = useRecord('preference');
  const fiat = useFiatCurrency();
  const explain = () =>
    Alert.alert(
      t('asset:hide_micro_assets'),
      t('asset:hide_micro_assets_desc', {
        amount: leastShown(fiat),
        currency: t(fiat === 'TWD' ? 'asset:currency_twd' : 'asset:currency_usd'),
      }),
    );
  return (
    <View style={{ backgroundColor: palette.secondaryBgColor }}>
      <View style={[columns.row, styles.row]}>
        <Text>{t('asset:hide_micro_assets')}</Text>
        <IconButton
          name="ios-help-circle-outline"
          size={20}
          color={palette.tipTextColor}
          aria-label={t('asset:hide_micro_assets')}
          onPress={explain}
        />
        <View style={styles.fill} />
        <Toggle
          aria-label={t('asset:hide_micro_assets')}
          value={hideMicroAssets}
          onValueChange={() => updateRecord('preference', { hideMicroAssets: !hideMicroAssets })}
        />
      </View>
      <Separator variant="plain" />
      <View style={[columns.row, styles.headings]}>
        <Text size="tiny" style={[columns.name, isDesktop && columns.wideName]}>
          {t('asset:coin')}
        </Text>
        <Heading>
          {t('asset:amount')} / {t('asset:value')}
        </Heading>
        {hasReturn && <Heading>{t('roi:return_on_investment')}</Heading>}
        {hasReturn && isDesktop && <Heading>{t('roi:avg_cost')}</Heading>}
        {isDesktop ? (
          <View style={columns.actions}>
            <Text size="tiny">{t('asset:actions')}</Text>
          </View>
        ) : (
          <View style={columns.sign} />
        )}
      </View>
      <Separator variant="plain" />
    </View>
  );
}

const Heading = ({ children }: { children: React.ReactNode }) => (
  <View style={columns.figures}>
    <Text size="tiny">{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 48 },
  fill: { flex: 1 },
  headings: { minHeight: 32 },
});

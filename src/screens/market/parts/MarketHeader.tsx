import { QoxButton, QoxCurrencyText, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { HIDDEN_BALANCE, LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { useMarketTotal } from '@/api/money/useMarketTotal';
import { useRecord } from '@/api/records/records';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { openSignIn } from '@/widgets/guards';
import { HideBalancesButton } from '@/widgets/page/HideBalancesButton';
import { useOnReturn } from '@/widgets/page/useOnReturn';

/** The member's total, or a welcome. */
export function MarketHeader() {
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  return (
    <View style={[styles.card, { backgroundColor: palette.secondaryBgColor }]}>
      {isAuth ? <TotalBalance /> : <Welcome />}
    </View>
  );
}

function TotalBalance() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { hideAssets, fiatCurrency } = useRecord('preference');
  const { total, refetch } = useMarketTotal(fiatCurrency);
  // Other screens may have changed the balances, or have seen them change.
  useOnReturn(() => void refetch());
  const { dollarSymbol, precision } = FIAT_CURRENCY[fiatCurrency];
  return (
    <View style={styles.fill}>
      <View style={[styles.row, styles.head]}>
        <Text size="small">{t('asset:total_balance')}</Text>
        <HideBalancesButton label={t('asset:total_balance')} color={palette.textColor} />
      </View>
      <View style={[styles.row, styles.total]}>
        {!hideAssets && <Text size="figure">{dollarSymbol} </Text>}
        <QoxCurrencyText
          precision={precision}
          style={[styles.number, { color: palette.highlightedTextColor }]}
        >
          {hideAssets ? HIDDEN_BALANCE : (total ?? LOADING_PLACEHOLDER)}
        </QoxCurrencyText>
      </View>
    </View>
  );
}

function Welcome() {
  const t = useTranslate();
  return (
    <>
      <View style={styles.fill}>
        <Text tone="strong" bold style={styles.title}>
          {t('trade:header_title')}
        </Text>
        <Text size="small">{t('trade:header_subtitle')}</Text>
      </View>
      <QoxButton
        noUpperCase
        title={t('trade:header_button')}
        buttonStyle={styles.button}
        textStyle={styles.buttonText}
        onPress={() => openSignIn()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 88,
    marginHorizontal: 16,
    // Lies over the lower edge of the campaigns.
    marginTop: -20,
    paddingHorizontal: 16,
    paddingVertical: 16,
    borderRadius: 8,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
  },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  head: { gap: 8 },
  title: { fontSize: 17 },
  total: { marginTop: 4 },
  number: { fontSize: 24, lineHeight: 32, fontWeight: '500' },
  button: { height: 36, paddingHorizontal: 14 },
  buttonText: { fontSize: 14, fontWeight: '500' },
});

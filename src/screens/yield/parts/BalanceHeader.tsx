import { QoxButton, Text, useResponsive, UNKNOWN } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { usePrices } from '@/api/money/usePrices';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { LENDING_CAMPAIGN_SITE_LINK } from '@/services/sitePages';
import { openEmailVerificationModal } from '@/widgets/guards';
import { openHistory } from '@/widgets/links/openHistory';
import { openUrl } from '@/widgets/links/openUrl';
import { HideBalancesButton } from '@/widgets/page/HideBalancesButton';
import type { LendingBalances } from '../operations';
import { sumLendings } from '../rules';
import { Panel } from './Panel';

const REFRESH = 3000;

/** The worth of all that the member holds in yield products, and of what it gains. */
function useTotals(balances: LendingBalances) {
  const fiat = useFiatCurrency();
  const { hideAssets } = useRecord('preference');
  const { balance = UNKNOWN, gain = UNKNOWN } = sumLendings(
    balances,
    usePrices(fiat, REFRESH),
    fiat,
  );
  const hidden = `${FIAT_CURRENCY[fiat].dollarSymbol} ${HIDDEN_BALANCE}`;
  return hideAssets ? { balance: hidden, gain: hidden } : { balance, gain };
}

type Balances = { balances: LendingBalances };

/** On the wallet's light ground. */
export function BalanceCard({ balances }: Balances) {
  const t = useTranslate();
  const { balance, gain } = useTotals(balances);
  return (
    <Panel style={styles.card}>
      <View style={styles.left}>
        <Text size="small">{t('yield:balance')} ≈</Text>
        <Text size="heading" role="none" numberOfLines={1} adjustsFontSizeToFit>
          {balance}
        </Text>
      </View>
      <View>
        <Text size="small" style={styles.right}>
          {t('yield:estimate_gain')} ≈
        </Text>
        <Text size="heading" role="none" style={styles.right}>
          {gain}
        </Text>
      </View>
    </Panel>
  );
}

/** On the coloured ground above the products, with the ways to the member's subscriptions. */
export function BalanceHeader({ balances }: Balances) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { isActivated } = useAuth();
  const { balance, gain } = useTotals(balances);

  const confirmed = (open: () => void) => (isActivated ? open : openEmailVerificationModal);
  const openHoldings = confirmed(() =>
    NavigationService.navigate('AssetTab', {
      screen: 'Asset',
      params: { screen: 'AssetLending' },
    }),
  );
  const openSubscriptions = confirmed(() => openHistory('HistoryLending'));
  const links = [
    { title: t('yield:my_subscription'), onPress: openHoldings },
    { title: t('yield:history'), onPress: openSubscriptions },
    isDesktop && {
      title: t('yield:how_this_works'),
      onPress: () => void openUrl(LENDING_CAMPAIGN_SITE_LINK),
    },
  ].filter((link) => typeof link === 'object');

  return (
    <View style={styles.header}>
      <View style={styles.totals}>
        <View style={styles.left}>
          <View style={styles.caption}>
            <Text size="small" tone="light">
              {t('yield:balance')} ≈
            </Text>
            <HideBalancesButton label={t('yield:balance')} color="white" />
          </View>
          <Text size="figure" tone="light" numberOfLines={1} adjustsFontSizeToFit>
            {balance}
          </Text>
        </View>
        <View>
          <Text size="small" tone="light" style={styles.right}>
            {t('yield:estimate_gain')} ≈
          </Text>
          <Text size={isDesktop ? 'figure' : 'body'} tone="light" bold style={styles.right}>
            {gain}
          </Text>
        </View>
      </View>
      <View style={styles.links}>
        {links.map((link) => (
          <QoxButton
            key={link.title}
            {...link}
            noUpperCase
            style={styles.link}
            buttonStyle={styles.linkFace}
            textStyle={styles.linkText}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  header: { gap: 20, paddingVertical: 20 },
  totals: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  left: { flex: 1 },
  right: { textAlign: 'right' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  links: { flexDirection: 'row', gap: 12 },
  link: { flex: 1 },
  linkFace: { minHeight: 40, backgroundColor: 'rgba(255, 255, 255, 0.2)', boxShadow: 'none' },
  linkText: { fontSize: 14 },
});

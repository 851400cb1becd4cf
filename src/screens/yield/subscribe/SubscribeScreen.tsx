import { Bib, Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { exactText } from '@/api/money/amountText';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useMemberMetrics } from '@/widgets/staking/memberMetrics';
import { useCoinBalance } from '../operations';
import { requiresStake } from '../rules';
import { useLendingProduct, type Product } from './operations';
import { SubscribeForm } from './parts/SubscribeForm';
import { useOpenProduct } from './useOpenProduct';

/** How much a member puts into a yield product. */
export function SubscribeScreen({ route }: ScreenProps<'Subscribe'>) {
  const t = useTranslate();
  const query = useOpenProduct(
    useLendingProduct('SubscribeScreen', { id: route.params.id, isAmountKnown: false }),
  );
  const currency = query.data?.product.currency;
  return (
    <Screen
      header={{ title: currency ? t('yield:subscribe_title', { currency }) : '' }}
      style={styles.content}
    >
      <Bib />
      <Loaded query={query}>{(known) => <Subscription {...known} />}</Loaded>
    </Screen>
  );
}

type SubscriptionProps = { product: Product; subscribed: string };

function Subscription({ product, subscribed }: SubscriptionProps) {
  const balance = useCoinBalance(product.currency ?? '');
  const Form = requiresStake(product.stakingAmount) ? FormForStakers : SubscribeForm;
  return (
    <>
      <Available currency={product.currency ?? ''} balance={balance.data} />
      <Form product={product} subscribed={subscribed} balance={balance.data} staked="0" />
    </>
  );
}

/** Only here it matters what the member has staked. */
function FormForStakers(props: Parameters<typeof SubscribeForm>[0]) {
  const { data, ...metrics } = useMemberMetrics();
  return (
    <Loaded query={{ ...metrics, data: data?.stakedAmount }}>
      {(staked) => <SubscribeForm {...props} staked={staked} />}
    </Loaded>
  );
}

type AvailableProps = { currency: string; balance: string | null | undefined };

/** What the member has of the coin, and the way to more of it. */
function Available({ currency, balance }: AvailableProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const fiatCurrency = useFiatCurrency();
  const tone = isDesktop ? 'plain' : 'light';
  const buy = () =>
    NavigationService.navigate('TradeModal', {
      screen: 'Trade',
      params: { side: 'buy', currency, fiatCurrency },
    });
  return (
    <View style={styles.available}>
      <Text tone={tone}>
        {t('yield:available_amount', { amount: `${exactText(balance)} ${currency}` })}
      </Text>
      <Text tone={tone} role="link" style={styles.link} onPress={buy}>
        {t('yield:top_up')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  available: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  link: { textDecorationLine: 'underline' },
});

import {
  AmountField,
  QoxButton,
  Selector,
  SvgIcon,
  Text,
  useResponsive,
  useTheme,
  trimPoint,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFiat, tradePrecision } from '@/api/currency';
import { exactText } from '@/api/money/amountText';
import { balanceAmong } from '@/api/operations/balances';
import { useUserProfilesCache } from '@/api/profile';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { areLimitsKnown, checkAmount, type Bound } from '@/widgets/orders/amountCheck';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { useTicker } from '../operations';
import { usePlanChoices } from './operations';
import { CurrencyBox } from './parts/CurrencyBox';
import { FrequencySheet, type Frequency } from './parts/FrequencySheet';
import { coinsFor, LEAST_IN_TWD, limitsOf, moneyFor } from './rules';
import { rhythmText } from './texts';

/** What one unit of a currency is worth in TWD. */
function useRate(currency: string) {
  const usd = useStreamPrice('USD').avgPrice;
  const { ticker, ...query } = useTicker(isFiat(currency) ? null : currency, 'TWD');
  // The stream tells what a USD is worth as soon as it can.
  return currency === 'USD'
    ? { ...query, loading: !usd, rate: usd }
    : { ...query, rate: ticker?.buyPrice };
}

const valueOf = ({ type, weekday, day }: Frequency) =>
  ({ daily: undefined, weekly: weekday, monthly: String(day) })[type];

/** What a new plan buys, with how much of what, and how often. */
export function CreateRecurringOrderScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { accountLevel } = useUserProfilesCache().data.user;
  const [{ buy, spend, amount }, setOrder] = useState({ buy: 'BTC', spend: 'USDC', amount: '0' });
  const [frequency, setFrequency] = useState<Frequency>({
    type: 'weekly',
    weekday: 'sunday',
    day: 25,
  });
  const [isChoosing, setIsChoosing] = useState(false);
  const choices = usePlanChoices('createRecurringOrder', { currency: buy });
  useOnReturn(() => void choices.refetch());
  const { ticker, ...price } = useTicker(buy, spend);
  const { rate, ...worth } = useRate(spend);
  const { least, most } = limitsOf({
    spend,
    rate,
    largest: choices.data?.largest,
    buyPrice: ticker?.buyPrice,
  });
  const bounds: Bound[] = [
    { least, refusal: 'recurring_requests:min_amount_limit_alert', unit: spend },
    { most, refusal: 'recurring_requests:max_amount_limit_alert', unit: spend },
  ];

  const choose = (name: 'buy' | 'spend', currencies: string[]) =>
    NavigationService.navigate('RecurringRequestModal', {
      screen: 'CurrencySelection',
      params: {
        currencies,
        onCompleted: (code) => setOrder({ buy, spend, [name]: code, amount: '0' }),
      },
    });

  function preview() {
    if (!checkAmount(amount, bounds)) return;
    NavigationService.navigate('PreviewRecurringOrder', {
      buyCurrency: buy,
      spendCurrency: spend,
      frequencyType: frequency.type,
      frequencyValue: valueOf(frequency),
      funds: trimPoint(amount),
    });
  }

  // While a price or the limit of one coin fails, another coin can still be chosen.
  const parts = [choices, price, worth];
  const limits = {
    data: areLimitsKnown(bounds) || undefined,
    loading: parts.some(({ loading }) => loading),
    error: parts.find(({ error }) => error)?.error,
    refetch: () => parts.forEach(({ refetch }) => void refetch()),
  };
  const submit = (
    <QoxButton
      title={t('recurring_requests:create.preview_request')}
      disabled={!areLimitsKnown(bounds)}
      onPress={preview}
    />
  );
  const button = choices.data ? (
    <Loaded query={limits} placeholder={submit}>
      {() => submit}
    </Loaded>
  ) : (
    submit
  );
  return (
    <Screen kind="form" foot={!isDesktop && button}>
      <Loaded query={choices}>
        {({ assets, coins }) => (
          <>
            <View style={styles.group}>
              <Text size="small">{t('recurring_requests:create.pairs')}</Text>
              <View style={styles.pair}>
                <CurrencyBox
                  caption={t('recurring_requests:buy')}
                  currency={buy}
                  onPress={() => choose('buy', coinsFor(spend, coins))}
                />
                <SvgIcon name="exchange" size={16} color={palette.tipTextColor} />
                <CurrencyBox
                  caption={t('recurring_requests:spend')}
                  currency={spend}
                  onPress={() => choose('spend', moneyFor(buy, accountLevel))}
                />
              </View>
            </View>
            <View style={styles.group}>
              <AmountField
                label={t('recurring_requests:amount_per_order')}
                amount={amount}
                onChange={(typed) => setOrder({ buy, spend, amount: typed })}
                precision={tradePrecision(spend)}
                buttons={<Text tone="strong">{spend}</Text>}
              />
              <Text size="small">
                {exactText(assets && balanceAmong(assets, spend))} {spend} {t('asset:available')}
              </Text>
              <Text size="small">
                {t('recurring_requests:min_equivalent_twd', { amount: LEAST_IN_TWD })}
              </Text>
            </View>
            <View style={styles.rhythm}>
              <Selector
                label={t('recurring_requests:frequency')}
                value={rhythmText(t, {
                  frequencyType: frequency.type,
                  frequencyValue: valueOf(frequency),
                })}
                containerStyle={styles.fill}
                onToggleSelector={() => setIsChoosing(true)}
              />
              <Text style={styles.hour}>10:00~11:00</Text>
            </View>
            {spend === 'USD' && (
              <Text tone="error">
                {t('trade:trade_fiat_agreement', {
                  actionFiatCurrency: 'USD',
                  affectedFiatCurrency: 'TWD',
                })}
              </Text>
            )}
            {isDesktop && button}
            <FrequencySheet
              isOpen={isChoosing}
              onClose={() => setIsChoosing(false)}
              frequency={frequency}
              onChange={(change) => setFrequency({ ...frequency, ...change })}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  group: { gap: 4 },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rhythm: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  fill: { flex: 1 },
  hour: { lineHeight: 40 },
});

import { Card, MComboRow, QoxButton, Separator, Text, useTheme, UNKNOWN } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { exactText } from '@/api/money/amountText';
import { gainText, hasFixedGain, rateText } from '@/api/money/lending';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { useAgreement } from '@/widgets/form/useAgreement';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Agreement } from '../parts/Agreement';
import { requiresStake, timeText } from '../rules';
import { agreementOf } from './agreement';
import { useAgreedProduct, useSubscribe, type Product } from './operations';
import { useOpenProduct } from './useOpenProduct';

/** Shows what a member is about to subscribe, to be agreed to. */
export function SubscribeConfirmScreen({ route }: ScreenProps<'SubscribeConfirm'>) {
  const { id, amount, renew = false } = route.params;
  const t = useTranslate();
  const query = useOpenProduct(
    useAgreedProduct('SubscribeConfirmScreen', { id, isAmountKnown: true }),
  );
  const [isAgreed, setIsAgreed] = useAgreement(query.data && [rateText(query.data.product)]);
  const subscribe = useSubscribe(() => setIsAgreed(false));
  const { submit, isSubmitting } = useSubmit(async () => {
    const subscription = await blocking(subscribe({ id, amount }, renew));
    if (!subscription) return;
    NavigationService.close('SubscribeModal');
    requestAnimationFrame(() =>
      NavigationService.navigate('HistoryLendingDetailModal', { subscriptionId: subscription.id }),
    );
  });

  return (
    <Screen
      foot={
        <QoxButton
          title={t('yield:detail.submit')}
          disabled={!isAgreed || isSubmitting || !query.data || query.loading}
          onPress={() => void submit()}
        />
      }
    >
      <Loaded query={query}>
        {({ product }) => {
          const { name, fee, ...agreement } = agreementOf(product);
          return (
            <>
              <SubscriptionCard product={product} amount={amount} />
              <Agreement
                {...agreement}
                values={{ agreement: t(name), percentage: fee ? t(fee) : '' }}
                value={isAgreed}
                onSelect={setIsAgreed}
              />
            </>
          );
        }}
      </Loaded>
    </Screen>
  );
}

function SubscriptionCard({ product, amount }: { product: Product; amount: string }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { id, currency, days, interestRate } = product;
  const isFixed = hasFixedGain(product);
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <AmountRow
          label={t('yield:detail.amount')}
          amount={exactText(amount)}
          currency={currency}
        />
        {isFixed && (
          <MComboRow
            label={t('yield:gain')}
            value={`${gainText(amount, interestRate, days)} ${currency}`}
          />
        )}
        <Separator variant="narrow" />
        <MComboRow label={t('yield:detail.order_number')} value={id} />
        <MComboRow
          label={t(
            isFixed ? 'yield:detail.annualized_return' : 'yield:detail.estimate_annualized_return',
          )}
          value={rateText(product)}
        />
        <MComboRow label={t('yield:duration')} value={`${days ?? UNKNOWN}${t('yield:days')}`} />
        <MComboRow label={t('yield:detail.start_time')} value={timeText(product.runningAt)} />
        <MComboRow label={t('yield:detail.maturity_time')} value={timeText(product.endedAt)} />
        {requiresStake(product.stakingAmount) && (
          <MComboRow
            label={t('yield:detail.label')}
            value={t('yield:detail.label_type.qox_staking')}
          />
        )}
        <Separator variant="narrow" />
        <Text size="small" tone="accent">
          {t('yield:subscribe_tip')}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: 16 } });

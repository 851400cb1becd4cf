import { Separator, SvgIcon, Text, UNKNOWN, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { hasFailed } from '@/api/client/partialResultLink';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { exactText } from '@/api/money/amountText';
import { gainText, hasFixedGain } from '@/api/money/lending';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { RenewInfo } from '../../parts/RenewInfo';
import { StakingRequirement } from '../../parts/StakingRequirement';
import type { Holding, Subscription } from '../operations';
import { isLocked, nextRate } from '../rules';
import { RenewSwitch } from './RenewSwitch';

type RenewSubscriptionsProps = { holding: Holding; staked: string | null | undefined };

/** Which subscriptions go on into the product that follows; a choice until it is locked. */
export function RenewSubscriptions({ holding, staked }: RenewSubscriptionsProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { nextLendingProduct: next } = holding;
  const held = holding.lendingSubscriptions ?? [];
  const isFixed = isLocked(holding);
  // Those that are paid out don't renew.
  const subscriptions = isFixed
    ? held.filter((each) => each.subscribeNext || hasFailed(each, 'subscribeNext'))
    : held;
  const [only] = held.length === 1 ? subscriptions : [];
  if (!next?.hasNext || subscriptions.length === 0) return null;

  const rate = nextRate(holding);
  const nextText = hasFixedGain(holding)
    ? 'yield:renew_next_product'
    : 'yield:renew_next_product_for_estimate';
  return (
    <>
      <View style={[styles.panel, { backgroundColor: palette.background }]}>
        <View style={styles.line}>
          <View style={styles.fill}>
            <View style={styles.heading}>
              <Text tone="strong" bold>
                {t('yield:renew_subscription_checkbox')}
              </Text>
              <RenewInfo />
            </View>
            {rate && (
              <Text size="small">
                {t(nextText, { nextProductId: next.id ?? '', nextInterestRate: rate })}
              </Text>
            )}
          </View>
          {only && <Choice subscription={only} isFixed={isFixed} />}
        </View>
        {!only && (
          <>
            <Separator variant="narrow" />
            <Text size="small">{t('yield:subscription_detail')}</Text>
            {subscriptions.map((subscription) => (
              <View key={subscription.id} style={styles.line}>
                <Amount holding={holding} subscription={subscription} />
                <Choice subscription={subscription} isFixed={isFixed} />
              </View>
            ))}
          </>
        )}
      </View>
      <StakingRequirement required={holding.stakingAmount} staked={staked} />
    </>
  );
}

type ChoiceProps = { subscription: Subscription; isFixed: boolean };

function Choice({ subscription, isFixed }: ChoiceProps) {
  const { palette } = useTheme();
  if (!isFixed) return <RenewSwitch subscription={subscription} />;
  if (hasFailed(subscription, 'subscribeNext')) return <Text>{UNKNOWN}</Text>;
  return <SvgIcon name="ion-ios-checkmark" size={32} color={palette.primaryColor} />;
}

type AmountProps = { holding: Holding; subscription: Subscription };

function Amount({ holding, subscription: { amount } }: AmountProps) {
  const t = useTranslate();
  const { hideAssets } = useRecord('preference');
  const { currency, interestRate, days } = holding;
  return (
    <View style={styles.fill}>
      <Text tone="strong">
        • {hideAssets ? HIDDEN_BALANCE : exactText(amount)} {currency}
      </Text>
      {hasFixedGain(holding) && (
        <Text size="small" style={styles.gain}>
          {t('yield:gain')} {hideAssets ? HIDDEN_BALANCE : gainText(amount, interestRate, days)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8, padding: 12, borderRadius: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  gain: { marginLeft: 10 },
});

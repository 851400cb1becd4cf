import {
  Alert,
  Card,
  Checkbox,
  MaxLink,
  QoxButton,
  SingleAmountInputs,
  Text,
  useTheme,
  trimPoint,
  UNKNOWN,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { estimate, exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { areLimitsKnown, checkAmount } from '@/widgets/orders/amountCheck';
import { Separator } from '@/widgets/page/Separator';
import { useTicker } from '../../operations';
import { RenewInfo } from '../../parts/RenewInfo';
import { StakingRequirement } from '../../parts/StakingRequirement';
import { missingStake } from '../../rules';
import type { Product } from '../operations';
import { boundsOf, isInSteps, largestAmount, precisionOf, roomIn } from '../rules';
import { ProductFacts } from './ProductFacts';

type SubscribeFormProps = {
  product: Product;
  subscribed: string;
  balance: string | null | undefined;
  staked: string | null | undefined;
};

export function SubscribeForm({ product, subscribed, balance, staked }: SubscribeFormProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [amount, setAmount] = useState('0');
  const [renew, setRenew] = useState(true);
  const currency = product.currency ?? '';
  const { id, minFundingUnit, stakingAmount: required } = product;
  const precision = precisionOf(product);
  const room = roomIn(product, subscribed);
  const bounds = boundsOf(product, balance, room);
  const { ticker } = useTicker(currency, 'TWD');
  const missing = missingStake(required, staked);
  const largest = largestAmount(balance, room, precision);

  async function askToStake(lacking: string) {
    const content = t('yield:stake_prompt_content', {
      insufficient_amount: exactText(lacking),
      required_amount: exactText(required),
    });
    const answers = { yes: t('yield:stake_now') };
    if (await Alert.ask(t('yield:stake_prompt_title'), content, answers)) {
      NavigationService.navigate('StakeModal');
    }
  }

  function preview() {
    if (!checkAmount(amount, bounds)) return;
    if (!isInSteps(amount, minFundingUnit)) {
      Alert.alert('', t('yield:amount_should_be_multiple_unit'));
    } else if (missing !== '0') void askToStake(missing!);
    else {
      const typed = trimPoint(amount);
      NavigationService.navigate('SubscribeConfirm', { id, amount: typed, renew });
    }
  }

  return (
    <>
      <Card backgroundColor={palette.secondaryBgColor}>
        <SingleAmountInputs
          amount={amount}
          onChange={setAmount}
          currency={currency}
          precision={precision}
          maxDigits={Infinity}
          estimate={estimate(amount, ticker?.buyPrice) ?? UNKNOWN}
        />
      </Card>
      <View>
        <Text size="small">
          {t('yield:tip_subscription_limit', { amount: `${exactText(room)} ${currency}` })}
          {largest !== undefined && <MaxLink onPress={() => setAmount(largest)} />}
        </Text>
        <Text size="small">
          {t('yield:tip_subscribed', { amount: `${exactText(subscribed)} ${currency}` })}
        </Text>
      </View>
      <StakingRequirement required={required} staked={staked} />
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.facts}>
          <ProductFacts product={product} amount={amount} />
          <Separator />
          <View style={styles.renewal}>
            <Checkbox
              variant="yieldRow"
              value={renew}
              onSelect={setRenew}
              label={t('yield:renew_subscription')}
            />
            <RenewInfo />
          </View>
        </View>
      </Card>
      <QoxButton
        title={t('yield:preview')}
        disabled={!Number(amount) || !areLimitsKnown(bounds) || missing === undefined}
        onPress={preview}
      />
    </>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 12, padding: 16 },
  renewal: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});

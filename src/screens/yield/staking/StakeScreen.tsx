import { SingleAmountCalculator, trimPoint } from 'kestrova-native-ui';
import { useState } from 'react';
import { MAXIMUM_PRECISION } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { checkAmount, type Bound } from '@/widgets/orders/amountCheck';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import type { Stake } from '@/widgets/staking/stake';
import { useCoinBalance } from '../operations';
import { sendStakeOTP, useStake } from './operations';
import { StakeDescCard } from './parts/StakeDescCard';

const QOX = 'QOX';
const MIN_STAKE_SIZE = '100';

function openReceipt(stakeData: Stake) {
  NavigationService.close('StakeModal');
  requestAnimationFrame(() => NavigationService.navigate('HistoryStakeDetailModal', { stakeData }));
}

/** Locks up an amount of QOX. */
export function StakeScreen() {
  const t = useTranslate();
  const balance = useCoinBalance(QOX);
  const [amount, setAmount] = useState('0');
  const stake = useStake();

  function submit(held: string) {
    const bounds: Bound[] = [
      { most: held, refusal: 'trade:insufficient_balance' },
      { least: MIN_STAKE_SIZE, refusal: 'stake:min_stake_limit_alert' },
    ];
    if (!checkAmount(amount, bounds)) return;
    const stakeInput = { amount: trimPoint(amount) };
    void confirmByCode({
      reconcile: () => stake.reconcile(stakeInput),
      send: () => sendStakeOTP('StakeScreen', { stakeInput }),
      act: (otpInput) => stake(stakeInput, otpInput),
      onDone: openReceipt,
    });
  }

  return (
    <Screen>
      <Loaded query={balance}>
        {(held) => (
          <SingleAmountCalculator
            title={t('stake:minimum_stake_size', { amount: MIN_STAKE_SIZE })}
            balance={held}
            amount={amount}
            onChange={setAmount}
            currency={QOX}
            precision={MAXIMUM_PRECISION}
            tips={[{ text: t('stake:qox_available', { amount: held }) }]}
            showMaxButtonAfterTips
            descBlock={<StakeDescCard balance={held} />}
            submitTitle={t('stake:stake_now')}
            onSubmit={() => submit(held)}
          />
        )}
      </Loaded>
    </Screen>
  );
}

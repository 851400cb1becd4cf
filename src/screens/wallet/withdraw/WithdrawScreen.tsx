import { SingleAmountCalculator, trimPoint } from 'kestrova-native-ui';
import { useState } from 'react';
import { awaitedText } from '@/api/money/amountText';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { areLimitsKnown, checkAmount } from '@/widgets/orders/amountCheck';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { usePayoutLimits, type Limits } from './operations';
import { boundsOf, largestPayout, limitTexts, limitsOf } from './rules';

const TEXTS = {
  TWD: { title: 'asset:withdraw', faq: 'asset:twd_withdrawal_faq', next: 'TWDWithdrawDetail' },
  USD: {
    title: 'asset:withdraw_usd',
    faq: 'asset:usd_deposit_how_to_faq_url',
    next: 'USDWithdrawDetail',
  },
} as const;

/** How much of a fiat goes to the member's bank account. */
function WithdrawScreen({ fiat }: { fiat: FiatCurrency }) {
  const limits = usePayoutLimits(`${fiat}WithdrawScreen`, {
    fiat,
    quoteCurrency: fiat,
    isTwd: fiat === 'TWD',
  });
  useOnReturn(() => void limits.refetch());
  return (
    <Screen>
      <Loaded query={limits}>{(known) => <PayoutForm fiat={fiat} limits={known} />}</Loaded>
    </Screen>
  );
}

function PayoutForm({ fiat, limits }: { fiat: FiatCurrency; limits: Limits }) {
  const t = useTranslate();
  const [funds, setFunds] = useState('0');
  const { title, faq, next } = TEXTS[fiat];
  const payout = limitsOf(limits, fiat);
  const bounds = boundsOf(t, payout, fiat);
  return (
    <SingleAmountCalculator
      title={t('asset:balance', { balance: awaitedText(payout.balance, fiat) })}
      balance={largestPayout(payout) ?? '0'}
      amount={funds}
      onChange={setFunds}
      currency={fiat}
      precision={FIAT_CURRENCY[fiat].precision}
      tips={[
        ...limitTexts(t, payout, fiat).map((text) => ({ text, showBullet: true })),
        {
          text: `ⓘ ${t('asset:faq')}`,
          onPress: () => NavigationService.navigateWebView(t(title), t(faq)),
        },
      ]}
      submitTitle={t(title)}
      disabled={!areLimitsKnown(bounds)}
      onSubmit={() => {
        if (!checkAmount(funds, bounds)) return;
        NavigationService.navigate(next, { funds: trimPoint(funds) });
      }}
    />
  );
}

export const TWDWithdrawScreen = () => <WithdrawScreen fiat="TWD" />;
export const USDWithdrawScreen = () => <WithdrawScreen fiat="USD" />;

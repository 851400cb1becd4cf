import { Alert, SingleAmountCalculator, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { awaitedText, estimate } from '@/api/money/amountText';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { Contact } from '@/widgets/contacts/contact';
import { areLimitsKnown, checkAmount } from '@/widgets/orders/amountCheck';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useBalanceAndPrice, type Terms } from '../operations';
import { actualAmount, boundsOf, feeTo } from '../rules';

type SendFormProps = { currency: string; contact: Contact; terms: Terms };

export function SendForm({ currency, contact, terms }: SendFormProps) {
  const { fees, precision, minimum } = terms;
  const t = useTranslate();
  const { palette } = useTheme();
  const { price, balance, error } = useBalanceAndPrice(currency);
  useErrorMessage(error);
  // What was typed keeps its worth: a number that changes by itself would look like a mistake.
  const [typed, setTyped] = useState({ amount: '0', price });

  const { isInternal } = contact;
  const fee = feeTo(contact, fees);
  const actual = actualAmount(typed.amount, fee);
  const worth = estimate(typed.amount, typed.price ?? price);
  const bounds = boundsOf(contact, { balance, minimum });

  const tips = [
    !isInternal && {
      text: t('asset:min_withdraw_size', { amount: awaitedText(minimum?.value, currency) }),
      showBullet: true,
    },
    {
      text: t('asset:withdrawal_fee', { txFee: fee ?? LOADING_PLACEHOLDER, currency }),
      showBullet: true,
      onPress: () => Alert.alert('', t('asset:withdraw_fee_pop_up')),
      style: { color: palette.textColor },
    },
    {
      text: t('asset:actual_amount'),
      showBullet: true,
      innerText: awaitedText(actual, currency),
      innerTextStyle: { color: palette.primaryColor, fontWeight: 'bold' as const },
    },
    !isInternal &&
      currency === 'PAXG' && {
        text: t('trade:paxg_fee_tip'),
        style: { color: palette.primaryColor },
      },
  ];

  function submit() {
    if (!checkAmount(typed.amount, bounds)) return;
    NavigationService.navigate('SendDetail', {
      currency,
      contactId: contact.id,
      amount: typed.amount,
      estimate: worth,
    });
  }

  return (
    <SingleAmountCalculator
      title={t('asset:balance', { balance: awaitedText(balance, currency) })}
      balance={balance ?? '0'}
      amount={typed.amount}
      onChange={(amount) => setTyped({ amount, price })}
      currency={currency}
      precision={precision}
      estimate={worth ?? LOADING_PLACEHOLDER}
      tips={tips.filter((tip) => typeof tip === 'object')}
      submitTitle={t('asset:send')}
      // Nothing would arrive of an amount that the fee takes up.
      disabled={!areLimitsKnown(bounds) || !Number(actual)}
      onSubmit={submit}
    />
  );
}

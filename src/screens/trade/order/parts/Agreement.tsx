import { Checkbox, PENDING_ORDER_INTERVAL_MINUTES, Text } from 'kestrova-native-ui';
import { FIAT_CURRENCY } from '@/api/currency';
import type { OrderSide } from '@/api/money/orders';
import { useTranslate, type Translate } from '@/services/i18n';

type Terms = { side: OrderSide; quote: string; isPaidAtOnce: boolean };

function termsOf(t: Translate, { side, quote, isPaidAtOnce }: Terms) {
  if (side === 'sell') {
    return t(isPaidAtOnce ? 'trade:deposit_to_twd_agreement' : 'trade:sell_agreement');
  }
  if (quote === 'USD') return '';
  return isPaidAtOnce
    ? t('trade:buy_agreement')
    : t('trade:buy_agreement_lock_rate', { interval: PENDING_ORDER_INTERVAL_MINUTES });
}

type AgreementProps = Terms & { isAgreed: boolean; onChange: (isAgreed: boolean) => void };

/** The terms of an order, to be agreed to before it is sent. */
export function Agreement({ isAgreed, onChange, ...order }: AgreementProps) {
  const t = useTranslate();
  const { capitalMarket, restrictCurrency } = FIAT_CURRENCY.USD;
  const terms = termsOf(t, order);
  const warning =
    order.quote === 'USD' &&
    t('trade:trade_fiat_agreement', {
      actionFiatCurrency: capitalMarket,
      affectedFiatCurrency: restrictCurrency,
    });
  return (
    <Checkbox
      variant="large"
      value={isAgreed}
      onSelect={onChange}
      label={[terms, warning].filter(Boolean).join('\n\n')}
      labelTextComponent={
        <Text role="none" onPress={() => onChange(!isAgreed)}>
          {terms}
          {warning && (
            <Text tone="accent">
              {terms && '\n\n'}
              {warning}
            </Text>
          )}
        </Text>
      }
    />
  );
}

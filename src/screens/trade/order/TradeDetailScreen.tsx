import {
  MLoadingSpinner,
  QoxButton,
  ResponsiveHeader,
  ResponsiveScrollView,
  ResponsiveView,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PAYMENT_METHOD, type PaymentMethod } from '@/api/money/orders';
import { useMarketTicker } from '@/api/money/useMarketTicker';
import { useTWDBalance } from '@/api/operations/balances';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { useLastPrice } from '@/widgets/market/useLastPrice';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { Agreement } from './parts/Agreement';
import { OrderCard } from './parts/OrderCard';
import { PaymentTip } from './parts/PaymentTip';
import { usePlaceOrder } from './parts/usePlaceOrder';
import { canCheck } from './rules/amount';
import { balanceCurrencyOf, limitsOf, orderPrice } from './rules/market';
import { settleOrder } from './rules/order';
import { isPaidAtOnce } from './rules/payment';

/** Shows an order at the latest price, for the member to agree to. */
export function TradeDetailScreen({ route }: ScreenProps<'TradeDetail'>) {
  const { side, base, quote, lockedAmount, paymentType, payWithBalance, ...shown } = route.params;
  const t = useTranslate();
  const { styles: shared } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [agreedMethod, setAgreedMethod] = useState<PaymentMethod>();
  const { data: twdBalance, error: balanceError } = useTWDBalance('TradeDetailScreen');
  const traded = { side, base, quote };
  const { market, ticker, asset, error } = useMarketTicker({
    currency: base,
    quoteCurrency: quote,
    balanceCurrency: balanceCurrencyOf(traded),
  });
  useErrorMessage(error ?? balanceError);
  const price = useLastPrice(orderPrice(ticker, side, paymentType), shown.price);
  const ownPrice = orderPrice(ticker, side, PAYMENT_METHOD.TWD_BALANCE);
  const settled = settleOrder({
    ...traded,
    lockedAmount,
    price,
    paymentType,
    payWithBalance,
    twdBalance,
    balancePrice: useLastPrice(ownPrice, shown.price),
  });
  // The terms that were agreed to are those of one way to pay, which may turn out to be another one.
  const { paymentType: method } = settled.order;
  const isAgreed = agreedMethod === method;
  const checked = { side, asset, ...limitsOf(market, side) };
  const { submit, isSubmitting } = usePlaceOrder(checked, () => setAgreedMethod(undefined));
  // What remains to pay depends on it.
  const isBalanceMissing = payWithBalance && twdBalance === undefined;

  return (
    <View style={shared.container}>
      <ResponsiveHeader title={t('trade:confirm_order')} />
      {isBalanceMissing ? (
        <MLoadingSpinner />
      ) : (
        <ResponsiveScrollView contentContainerStyle={styles.content}>
          <OrderCard {...settled} side={side} />
          <Agreement
            side={side}
            quote={quote}
            isPaidAtOnce={isPaidAtOnce(method)}
            isAgreed={isAgreed}
            onChange={(agrees) => setAgreedMethod(agrees ? method : undefined)}
          />
        </ResponsiveScrollView>
      )}
      <View style={[styles.panel, { paddingBottom: bottom }]}>
        <ResponsiveView style={styles.row}>
          {side === 'buy' && <PaymentTip isPaidAtOnce={isPaidAtOnce(method)} />}
          <QoxButton
            title={t('trade:submit_order')}
            disabled={!isAgreed || isSubmitting || isBalanceMissing || !canCheck(checked)}
            style={styles.button}
            onPress={() => void submit(settled)}
          />
        </ResponsiveView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  panel: { backgroundColor: 'white', boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.1)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingTop: 12 },
  button: { flex: 1 },
});

import type { StaticScreenProps } from '@react-navigation/native';
import {
  Amount,
  MLoadingSpinner,
  QoxButton,
  ResponsiveHeader,
  ResponsiveScrollView,
  ResponsiveView,
  useTheme,
} from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { useMarketTicker } from '@/api/money/useMarketTicker';
import { useTWDBalance } from '@/api/operations/balances';
import { useTranslate } from '@/services/i18n';
import type { RouteParams } from '@/services/routes';
import { backToMarket } from '@/widgets/links/backToMarket';
import { usePrerequisites } from '@/widgets/guards';
import { Agreement } from './parts/Agreement';
import { OrderCard } from './parts/OrderCard';
import { PaymentTip } from './parts/PaymentTip';
import { useErrorMessage } from './parts/useErrorMessage';
import { useLastPrice } from '@/widgets/market/useLastPrice';
import { usePlaceOrder } from './parts/usePlaceOrder';
import { canCheck } from './rules/amount';
import { balanceCurrencyOf, limitsOf, orderPrice } from './rules/market';
import { settleOrder } from './rules/order';
import { isPaidAtOnce } from './rules/payment';

type Params = RouteParams['TradeDetail'];

/** Shows an order at the latest price, for the member to agree to. An address can't say what was typed before. */
export function TradeDetailScreen({ route }: StaticScreenProps<Partial<Params> | undefined>) {
  usePrerequisites(['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend']);
  const hasOrder = route.params?.lockedAmount instanceof Amount;
  useEffect(() => {
    if (!hasOrder) backToMarket();
  }, [hasOrder]);
  return hasOrder && <Confirmation {...(route.params as Params)} />;
}

function Confirmation({
  side,
  base,
  quote,
  lockedAmount,
  paymentType,
  payWithBalance,
  ...shown
}: Params) {
  const t = useTranslate();
  const { styles: shared } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isAgreed, setIsAgreed] = useState(false);
  const { data: twdBalance, error: balanceError } = useTWDBalance('TradeDetailScreen');
  const traded = { side, base, quote };
  const { market, ticker, asset, error } = useMarketTicker({
    currency: base,
    quoteCurrency: quote,
    balanceCurrency: balanceCurrencyOf(traded),
  });
  useErrorMessage(error ?? balanceError);
  const price = useLastPrice(orderPrice(ticker, side, paymentType), shown.price);
  const settled = settleOrder({
    ...traded,
    lockedAmount,
    price,
    paymentType,
    payWithBalance,
    twdBalance,
  });
  const checked = { side, asset, ...limitsOf(market, side) };
  const { submit, isSubmitting } = usePlaceOrder(checked);
  // What remains to pay depends on it.
  const isBalanceMissing = payWithBalance && twdBalance === LOADING_PLACEHOLDER;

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
            isPaidAtOnce={isPaidAtOnce(paymentType)}
            isAgreed={isAgreed}
            onChange={setIsAgreed}
          />
        </ResponsiveScrollView>
      )}
      <View style={[styles.panel, { paddingBottom: bottom }]}>
        <ResponsiveView style={styles.row}>
          {side === 'buy' && <PaymentTip isPaidAtOnce={isPaidAtOnce(paymentType)} />}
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

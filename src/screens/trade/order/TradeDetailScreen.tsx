import { QoxButton } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_METHOD, UNLIMITED } from '@/api/money/orders';
import { useMarketTicker } from '@/api/money/useMarketTicker';
import { useTWDBalance } from '@/api/operations/balances';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { useAgreement } from '@/widgets/form/useAgreement';
import { useLastPrice } from '@/widgets/market/useLastPrice';
import { areLimitsKnown } from '@/widgets/orders/amountCheck';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { Agreement } from './parts/Agreement';
import { OrderCard } from './parts/OrderCard';
import { PaymentTip } from './parts/PaymentTip';
import { usePlaceOrder } from './parts/usePlaceOrder';
import { boundsOf } from './rules/amount';
import { balanceCurrencyOf, limitsOf, orderPrice } from './rules/market';
import { settleOrder } from './rules/order';
import { isPaidAtOnce } from './rules/payment';

/** Shows an order at the latest price, for the member to agree to. */
export function TradeDetailScreen({ route }: ScreenProps<'TradeDetail'>) {
  const { side, base, quote, lockedAmount, paymentType, payWithBalance, ...shown } = route.params;
  const t = useTranslate();
  const balance = useTWDBalance('TradeDetailScreen');
  useOnReturn(() => void balance.refetch());
  const traded = { side, base, quote };
  const { market, ticker, asset, error } = useMarketTicker({
    side,
    currency: base,
    quoteCurrency: quote,
    balanceCurrency: balanceCurrencyOf(traded),
  });
  useErrorMessage(error);
  const price = useLastPrice(orderPrice(ticker, side, paymentType), shown.price);
  const ownPrice = orderPrice(ticker, side, PAYMENT_METHOD.TWD_BALANCE);
  const settled = settleOrder({
    ...traded,
    lockedAmount,
    price,
    paymentType,
    payWithBalance,
    twdBalance: balance.data,
    balancePrice: useLastPrice(ownPrice, shown.balancePrice),
  });
  // The terms that were agreed to are those of one way to pay, which may turn out to be another one.
  const { paymentType: method } = settled.order;
  const [isAgreed, setIsAgreed] = useAgreement([method]);
  // The form has checked the amount against the balance, and the server will: one that fails keeps nobody.
  const held = asset ?? { balance: UNLIMITED };
  const bounds = boundsOf({ side, asset: held, ...limitsOf(market, side) });
  const { submit, isSubmitting } = usePlaceOrder(side, bounds, () => setIsAgreed(false));
  // What remains to pay depends on it.
  const isBalanceMissing = payWithBalance && balance.data === undefined;

  return (
    <Screen
      style={styles.content}
      foot={
        <View style={styles.foot}>
          {side === 'buy' && <PaymentTip isPaidAtOnce={isPaidAtOnce(method)} />}
          <QoxButton
            title={t('trade:submit_order')}
            disabled={!isAgreed || isSubmitting || isBalanceMissing || !areLimitsKnown(bounds)}
            style={styles.button}
            onPress={() => void submit(settled)}
          />
        </View>
      }
    >
      {isBalanceMissing ? (
        <Loaded query={balance}>{() => null}</Loaded>
      ) : (
        <>
          <OrderCard {...settled} side={side} />
          <Agreement
            side={side}
            quote={quote}
            isPaidAtOnce={isPaidAtOnce(method)}
            isAgreed={isAgreed}
            onChange={setIsAgreed}
          />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flex: 1 },
});

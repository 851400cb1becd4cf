import { useQuery } from '@apollo/client/react';
import { Amount, AmountCalculator, bothSides, QoxButton } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFiat, pricePrecisionOf, tradePrecision } from '@/api/currency';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useMarketTicker } from '@/api/money/useMarketTicker';
import type { useUserFiatBalance } from '@/api/operations/balances';
import { useAvailableFeaturesOrEmployee, useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { checkAccountLevel, STAGE } from '@/widgets/guards';
import { useLastPrices } from '@/widgets/market/useLastPrice';
import { areLimitsKnown, checkAmount } from '@/widgets/orders/amountCheck';
import { Loaded } from '@/widgets/page/Loaded';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { GET_LAST_TRADE_TIME } from '../operations';
import { amountTips, boundsOf } from '../rules/amount';
import {
  balanceCurrencyOf,
  largestAmount,
  limitsOf,
  orderPrice,
  payingBalance,
  type Traded,
} from '../rules/market';
import { pairOf } from '../rules/order';
import {
  checkPayment,
  mayTradeFor,
  methodsOnOffer,
  suspension,
  type PaymentChoice,
} from '../rules/payment';
import { HowToPay } from './HowToPay';
import { Suspension } from './Suspension';

type TradeFormProps = Traded & {
  member: NonNullable<ReturnType<typeof useUserFiatBalance>['data']>;
  payment: PaymentChoice;
  onPaymentChange: (change: Partial<PaymentChoice>) => void;
  openCurrencySelector: () => void;
  openQuoteCurrencySelector: () => void;
};

/** The amount of an order in one market, and how it is paid. */
export function TradeForm({
  side,
  base,
  quote,
  member,
  payment,
  onPaymentChange,
  ...selectors
}: TradeFormProps) {
  const t = useTranslate();
  const traded = { side, base, quote };
  const { market, ticker, asset, error, ...prices } = useMarketTicker({
    side,
    currency: base,
    quoteCurrency: quote,
    balanceCurrency: balanceCurrencyOf(traded),
  });
  useOnReturn(() => void prices.refetch());
  const { data } = useQuery(GET_LAST_TRADE_TIME, {
    skip: !isFiat(quote),
    fetchPolicy: 'network-only',
  });
  const { user } = useUserProfilesCache().data;
  const methods = methodsOnOffer({
    quote,
    isLineBankBound: member.isLineBankBound,
    isLineBankOn: useAvailableFeaturesOrEmployee('line_bank_ui'),
    isCorporate: user.isCorporate,
  });
  // What was chosen in another market, or by an address, may not be on offer here.
  const paymentType = methods.includes(payment.paymentType)
    ? payment.paymentType
    : PAYMENT_METHOD.TWD_BALANCE;
  const pricesByType = useLastPrices(
    Object.fromEntries(methods.map((method) => [method, orderPrice(ticker, side, method)])),
  );
  const ownPrice = pricesByType[paymentType];
  // One way to pay whose price fails doesn't close the form: another one may be chosen there.
  const price = ownPrice ?? Object.values(pricesByType).find(Boolean);
  // Once the form is shown it stays, with what was typed, even if a later request fails.
  useErrorMessage(error, price ? undefined : NavigationService.back);
  const [typed, setTyped] = useState(() => new Amount('0', base, tradePrecision(base)));
  if (!price) return <Loaded query={{ ...prices, data: undefined }}>{() => null}</Loaded>;

  const isBuy = side === 'buy';
  const pair = pairOf(traded, price);
  const { baseAmount, roundedQuote: total } = bothSides(typed, pair);
  const balance = payingBalance(traded, member, asset);
  const limits = limitsOf(market, side);
  const bounds = boundsOf({ side, asset, ...limits });
  const suspended = suspension(quote, data?.lastTradeTime);
  const mayTrade = mayTradeFor(quote, member);
  const isOpen = Boolean(ownPrice) && mayTrade && !suspended && areLimitsKnown(bounds);
  const { debitFromBalance } = payment;
  const checked = checkPayment({ paymentType, total, balance, debitFromBalance });

  function submit() {
    const required = isFiat(quote) ? STAGE.CAN_TRADE_AND_ABOVE : STAGE.CAN_RECEIVE_AND_SEND;
    if (!checkAccountLevel(member.accountLevel, required)) return;
    if (!checkAmount(baseAmount.value, bounds)) return;
    NavigationService.navigate('TradeDetail', {
      ...traded,
      lockedAmount: typed,
      price: pair.price,
      balancePrice: pricesByType[PAYMENT_METHOD.TWD_BALANCE] ?? pair.price,
      paymentType,
      payWithBalance: checked.isSplit,
    });
  }
  return (
    <>
      <AmountCalculator
        pair={pair}
        pricePrecision={pricePrecisionOf(base, quote)}
        typed={typed}
        onType={setTyped}
        tips={amountTips(t, { ...traded, balance, ...limits })}
        onMax={
          balance && !(isBuy && quote === 'TWD')
            ? () => setTyped(largestAmount({ ...traded, price, balance, ...limits, ...member }))
            : undefined
        }
        info={suspended && <Suspension quote={quote} {...suspended} />}
        {...selectors}
      />
      <View style={styles.payment}>
        <HowToPay
          {...checked}
          side={side}
          quote={quote}
          mayTrade={mayTrade}
          member={member}
          methods={methods}
          ticker={ticker}
          balance={balance}
          paymentType={paymentType}
          debitFromBalance={debitFromBalance}
          onChange={onPaymentChange}
        />
      </View>
      <QoxButton
        title={t(isBuy ? 'trade:buy' : 'trade:sell')}
        disabled={!isOpen || typed.toString() === '0' || (isBuy && !checked.isPayable)}
        onPress={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  payment: { flexGrow: 1, marginTop: 24, marginBottom: 16 },
});

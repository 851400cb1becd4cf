import { useIsFocused, useNavigation, type StaticScreenProps } from '@react-navigation/native';
import {
  Bib,
  MLoadingSpinner,
  ResponsiveHeader,
  ResponsiveScrollView,
  useTheme,
} from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { OrderSide } from '@/api/money/orders';
import { useUserFiatBalance } from '@/api/operations/balances';
import { useAvailableCurrencies, useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { backToMarket } from '@/widgets/links/backToMarket';
import { usePrerequisites } from '@/widgets/guards';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { TradeForm } from './parts/TradeForm';
import { useErrorMessage } from './parts/useErrorMessage';
import { basesFor, firstQuote, quotesFor } from './rules/market';
import { getDefaultPaymentType, type PaymentChoice } from './rules/payment';

type Params = {
  side?: string;
  currency?: string;
  /** The fiat in which the member thinks. */
  fiatCurrency?: string;
  /** The member comes from binding a LINE Bank account. */
  lineBankBound?: boolean;
};

/** Where an order is typed: what to trade, how much of it, and how to pay. */
export function TradeScreen({ route: { params = {} } }: StaticScreenProps<Params | undefined>) {
  usePrerequisites(['MustSignedIn']);
  const t = useTranslate();
  const { styles: shared } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { data: available } = useAvailableCurrencies();
  const preferred = useFiatCurrency();
  const { data: member, loading, error, refetch } = useUserFiatBalance('TradeScreen');
  useErrorMessage(error);
  useOnReturn(() => void refetch());

  const { currency: base = '', fiatCurrency = preferred, lineBankBound } = params;
  const side = params.side === OrderSide.BUY ? OrderSide.BUY : OrderSide.SELL;
  const [quote, setQuote] = useState<string>(() => firstQuote(base, fiatCurrency));
  const usual = getDefaultPaymentType(lineBankBound);
  const [payment, setPayment] = useState<PaymentChoice>({
    paymentType: usual,
    debitFromBalance: true,
  });
  // Whoever binds an account on the way comes back to this same form.
  const [lastUsual, setLastUsual] = useState(usual);
  if (usual !== lastUsual) {
    setLastUsual(usual);
    setPayment({ ...payment, paymentType: usual });
  }

  // An address can open what lies above this screen, and leave nothing to trade.
  const isComplete = Boolean(params.side && base);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isComplete) backToMarket();
  }, [isFocused, isComplete]);
  if (!isComplete) return null;

  const isLoading = loading && member.twdBalance === LOADING_PLACEHOLDER;
  return (
    <View style={[shared.container, { paddingBottom: bottom }]}>
      <ResponsiveHeader title={`${t(`trade:${side}`)} ${base}`} />
      <ResponsiveScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Bib />
        {isLoading ? (
          <MLoadingSpinner />
        ) : (
          <TradeForm
            key={`${base}/${quote}`}
            side={side}
            base={base}
            quote={quote}
            member={member}
            payment={payment}
            onPaymentChange={(change) => setPayment({ ...payment, ...change })}
            openCurrencySelector={() =>
              NavigationService.navigate('CurrencySelection', {
                currencies: basesFor(quote, available),
                onCompleted: (code) => navigation.setParams({ currency: code }),
              })
            }
            openQuoteCurrencySelector={() =>
              NavigationService.navigate('CurrencySelection', {
                currencies: quotesFor(base),
                onCompleted: setQuote,
              })
            }
          />
        )}
      </ResponsiveScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
});

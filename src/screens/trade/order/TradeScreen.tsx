import { useNavigation } from '@react-navigation/native';
import {
  Bib,
  MLoadingSpinner,
  ResponsiveHeader,
  ResponsiveScrollView,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserFiatBalance } from '@/api/operations/balances';
import { useAvailableCurrencies, useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { TradeForm } from './parts/TradeForm';
import { basesFor, firstQuote, quotesFor } from './rules/market';
import { getDefaultPaymentType, type PaymentChoice } from './rules/payment';

/** Where an order is typed: what to trade, how much of it, and how to pay. */
export function TradeScreen({ route }: ScreenProps<'Trade'>) {
  const t = useTranslate();
  const { styles: shared } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { data: available } = useAvailableCurrencies();
  const preferred = useFiatCurrency();
  const { data: member, loading, error, refetch } = useUserFiatBalance('TradeScreen');
  useErrorMessage(error);
  useOnReturn(() => void refetch());

  const { side, currency: base, fiatCurrency = preferred, lineBankBound } = route.params;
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

  return (
    <View style={[shared.container, { paddingBottom: bottom }]}>
      <ResponsiveHeader title={`${t(`trade:${side}`)} ${base}`} />
      <ResponsiveScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Bib />
        {loading && !member ? (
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

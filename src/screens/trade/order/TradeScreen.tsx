import { useNavigation } from '@react-navigation/native';
import { Bib, MLoadingSpinner } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUserFiatBalance } from '@/api/operations/balances';
import { useAvailableCurrencies, useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { TradeForm } from './parts/TradeForm';
import { basesFor, firstQuote, quotesFor } from './rules/market';
import { getDefaultPaymentType, type PaymentChoice } from './rules/payment';

/** Where an order is typed: what to trade, how much of it, and how to pay. */
export function TradeScreen({ route }: ScreenProps<'Trade'>) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { data: available } = useAvailableCurrencies();
  const preferred = useFiatCurrency();
  const query = useUserFiatBalance('TradeScreen');
  useOnReturn(() => void query.refetch());

  const { side, currency: base, fiatCurrency = preferred, lineBankBound } = route.params;
  const [quote, setQuote] = useState<string>(() => firstQuote(base, fiatCurrency));
  const usual = getDefaultPaymentType(side, lineBankBound);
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

  const waiting = (
    <>
      <Bib />
      <MLoadingSpinner />
    </>
  );
  return (
    <Screen header={{ title: `${t(`trade:${side}`)} ${base}` }} style={styles.content}>
      <Loaded query={query} placeholder={waiting}>
        {(member) => (
          <>
            <Bib />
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
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: 0, paddingTop: 0 } });

import { useQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { CryptoIcon, HeaderButtons, QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_CURRENCY, FIAT_CURRENCY, fiatPrecision, toNumberString } from '@/api/currency';
import type { Outcome } from '@/api/operations/mutation';
import { useRecord } from '@/api/records/records';
import { useNotification } from '@/device/push';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps, Screens } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';
import { Screen } from '@/widgets/page/Screen';
import {
  createTargetPriceAlert,
  deleteTargetPriceAlert,
  TICKER,
  updateTargetPriceAlert,
} from './operations';
import { AverageCost } from './parts/AverageCost';
import { PriceEntry } from './parts/PriceEntry';
import { PercentageButtons, TypeButtons } from './parts/SideButtons';
import { presetPrice, priceToSet, readPrice, showPrice, type Side } from './rules';

const SCREEN = 'PriceAlertScreen';

/** Sets a new alert, or changes one of the list, which opens each in this same screen. */
export const PriceAlertScreen = ({ route: { params = {} } }: ScreenProps<'PriceAlert'>) => (
  <AlertForm key={JSON.stringify(params)} {...params} />
);

function AlertForm({
  id,
  currency = DEFAULT_CURRENCY,
  price: setPrice,
  type = 'BUY',
  fiatCurrency,
}: NonNullable<Screens['PriceAlert']>) {
  const t = useTranslate();
  const navigation = useNavigation();
  const name = useCurrencyName(currency);
  const pushToken = useNotification();
  const preference = useRecord('preference');
  const fiat = fiatCurrency ?? preference.fiatCurrency;
  const { capitalMarket, market, dollarSymbol } = FIAT_CURRENCY[fiat];

  const { data } = useQuery(TICKER, {
    variables: { currency, quoteCurrency: capitalMarket },
    fetchPolicy: 'network-only',
  });
  const [side, setSide] = useState<Side>(type);
  /** Until somebody chooses a price, it is that of the alert, or today's. */
  const [chosen, choose] = useState(setPrice && toNumberString(setPrice, currency, fiat));
  const { buyPrice, sellPrice } = data?.ticker ?? {};
  const current = readPrice(side === 'BUY' ? buyPrice : sellPrice, currency, fiat);
  const text = chosen ?? toNumberString(current ?? '', currency, fiat);
  const price = priceToSet({ text, current, isNew: !id }, currency, fiat);

  const { submit, isSubmitting } = useSubmit(
    async (
      send: () => Promise<Outcome<object>>,
      done: TextKey,
      event?: { side: Side; market: string },
    ) => {
      if (!(await blocking(send()))) return;
      if (event) Analytics.trackFirebaseEvent(GA4_EVENTS.MARKET.SET_TARGET_PRICE_SUCCESS, event);
      showSnackBar(t(done), { status: 'success' });
      if (navigation.isFocused()) navigation.goBack();
    },
  );

  function save() {
    const alert = { pushToken, type: side, price };
    const event = { side, market: currency.toLowerCase() + market };
    if (id) {
      const change = { targetPriceAlertInput: { ...alert, id } };
      return submit(() => updateTargetPriceAlert(SCREEN, change), 'price_alert:updated', event);
    }
    const targetPriceAlertInput = {
      ...alert,
      baseCurrency: currency,
      quoteCurrency: capitalMarket,
    };
    const create = () => createTargetPriceAlert(SCREEN, { targetPriceAlertInput });
    return submit(create, 'price_alert:created', event);
  }

  const remove = (alert: string) =>
    submit(
      () => deleteTargetPriceAlert(SCREEN, { targetPriceAlertInput: { pushToken, id: alert } }),
      'price_alert:deleted',
    );

  return (
    <Screen
      kind="form"
      header={{ headerRight: () => <AllAlertsButton /> }}
      foot={
        <View style={styles.buttons}>
          {id && (
            <QoxButton
              title={t('common:delete')}
              disabled={!pushToken || isSubmitting}
              style={styles.button}
              onPress={() => void remove(id)}
            />
          )}
          <QoxButton
            title={t('common:save')}
            disabled={!pushToken || !price || isSubmitting}
            style={styles.button}
            onPress={() => void save()}
          />
        </View>
      }
    >
      <Text centred>{t('price_alert:create_desc')}</Text>
      <View style={styles.coin}>
        <CryptoIcon name={currency.toLowerCase()} size="L" />
        <Text size="heading">{name || currency}</Text>
        <AverageCost currency={currency} fiat={fiat} />
      </View>
      <TypeButtons
        type={side}
        onPress={(next) => {
          setSide(next);
          choose(undefined);
        }}
      />
      <View style={styles.price}>
        <PriceEntry
          symbol={dollarSymbol}
          precision={fiatPrecision(currency, fiat)}
          price={text}
          onChange={choose}
        />
        <Text size="small">
          {t(side === 'BUY' ? 'price_alert:current_buy_price' : 'price_alert:current_sell_price')}{' '}
          {showPrice(current, fiat)}
        </Text>
      </View>
      <PercentageButtons
        type={side}
        disabled={!current}
        onPress={(percent) => choose(presetPrice(current ?? '', percent, currency, fiat))}
      />
    </Screen>
  );
}

function AllAlertsButton() {
  const t = useTranslate();
  return (
    <HeaderButtons>
      <HeaderButtons.Item
        title={t('price_alert:all')}
        onPress={() => NavigationService.navigate('PriceAlertModal', { screen: 'AllPriceAlert' })}
      />
    </HeaderButtons>
  );
}

const styles = StyleSheet.create({
  coin: { alignItems: 'center', gap: 8 },
  price: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});

import { MComboRow, Separator, SvgIcon, Text, useTheme, type IconName } from 'kestrova-native-ui';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import type { PaymentMethod } from '@/api/money/orders';
import type { Ticker } from '@/api/money/useMarketTicker';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { RichText } from '@/widgets/links/RichText';
import { buyPriceOf } from '../rules/market';
import { debitableFrom, isPaidAtOnce, type PaymentChoice } from '../rules/payment';
import { openBalanceHelp } from './balanceHelp';
import { DebitBox } from './DebitBox';
import { describeMethod, grouped } from './describeMethod';

export type PaymentMethodsProps = PaymentChoice & {
  quoteCurrency: FiatCurrency;
  ticker: Ticker | undefined;
  /** What the member has of the quote currency; undefined while it isn't known. */
  balance: string | undefined;
  /** Those on offer, in display order. */
  methods: readonly PaymentMethod[];
  /** Whether the balance is too small for the order, and the chosen method's part above its limit. */
  isShort: boolean;
  isExceeded: boolean;
  onChange: (change: Partial<PaymentChoice>) => void;
};

const ICONS: Partial<Record<PaymentMethod, IconName>> = {
  TWD_BALANCE: 'icon-payment-fiat-balance',
  LINE_BANK: 'line-bank',
  ATM: 'icon-payment-bank',
  HILIFE: 'icon-payment-hilife',
};

/** The ways to pay for a buy in a fiat, each with its own price. */
export function PaymentMethods({
  quoteCurrency: fiat,
  ticker,
  balance,
  methods,
  isShort,
  isExceeded,
  paymentType,
  debitFromBalance,
  onChange,
}: PaymentMethodsProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { user } = useUserProfilesCache().data;
  return (
    <View role="radiogroup" aria-label={t('trade:payment_type')}>
      <MComboRow
        label={t('trade:payment_type')}
        value={t('trade:unit_price')}
        style={styles.heading}
      />
      <Separator variant="narrow" />
      {methods.map((method) => {
        const isChosen = method === paymentType;
        const icon = ICONS[method];
        const { label, tip, warning, isBest } = describeMethod(method, t, {
          fiat,
          balance,
          isShort,
          isExceeded: isExceeded && isChosen,
          bank: user.withdrawalBankAccount,
        });
        return (
          <Fragment key={method}>
            <MComboRow
              iconView={<View style={styles.icon}>{icon && <SvgIcon name={icon} />}</View>}
              leftContainerStyle={styles.left}
              rightContainerStyle={styles.right}
              label={label}
              onLabelPress={method === 'TWD_BALANCE' ? () => openBalanceHelp(t, fiat) : undefined}
              value={`${FIAT_CURRENCY[fiat].dollarSymbol} ${grouped(buyPriceOf(ticker, method))}`}
              valueStyle={isBest && { color: palette.successColor }}
              tag={isBest ? t('trade:best_price') : undefined}
              accessoryType="checkmark"
              checked={isChosen}
              onPress={() => onChange({ paymentType: method })}
              tipView={
                <RichText
                  textKey={tip[0]}
                  values={tip[1]}
                  components={{ 0: <Text tone="accent" bold /> }}
                  size="small"
                  tone="quiet"
                  style={{ marginTop: 6 }}
                />
              }
              customView={
                !!warning && (
                  <Text size="small" tone="accent" bold>
                    {warning}
                  </Text>
                )
              }
            />
            {isChosen && isShort && !isPaidAtOnce(method) && debitableFrom(balance) !== '0' && (
              <DebitBox
                paymentType={method}
                isOn={debitFromBalance}
                onToggle={(isOn) => onChange({ debitFromBalance: isOn })}
              />
            )}
            <Separator variant="narrow" />
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // Stands above the prices, beside the place of the tick.
  heading: { paddingRight: 40 },
  icon: { width: 40, alignItems: 'center' },
  // A price is never broken into two lines: the name takes the room that is left.
  left: { flexGrow: 1, flexShrink: 1, flexBasis: 0, maxWidth: '100%' },
  right: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});

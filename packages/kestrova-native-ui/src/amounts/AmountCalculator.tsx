import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../controls/containers';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import type { Amount } from '../numbers/Amount';
import { formatDecimal } from '../numbers/decimalText';
import { useTranslate } from '../setup';
import { useTheme } from '../theme/theme';
import { bothSides, type Pair } from './bothSides';
import { CryptoAmountInput } from './CryptoAmountInput';
import { MaxLink } from './MaxLink';

type AmountCalculatorProps = {
  pair: Pair;
  pricePrecision: number;
  /** What the user typed, in either unit. */
  typed: Amount;
  onType: (amount: Amount) => void;
  openCurrencySelector: () => void;
  openQuoteCurrencySelector: () => void;
  tips: string[];
  /** Types the largest amount; the link for it stands behind the first tip. */
  onMax?: () => void;
  info?: ReactNode;
};

/** The form for an amount to trade: its price, the amount in both units, and what to know about it. */
export function AmountCalculator({
  pair,
  pricePrecision,
  typed,
  tips,
  onMax,
  info,
  ...entry
}: AmountCalculatorProps) {
  const translate = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { base, quote, price, isBuyOrSend } = pair;
  const { roundedBase, roundedQuote } = bothSides(typed, pair);
  return (
    <View>
      <Text centred tone={isDesktop ? 'plain' : 'light'} style={styles.rate}>
        {`1 ${base} = ${formatDecimal(price, pricePrecision)} ${quote}`}
      </Text>
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.entry}>
          <CryptoAmountInput
            {...entry}
            base={typed.currency === base ? typed : roundedBase}
            quote={typed.currency === quote ? typed : roundedQuote}
            typedUnit={typed.currency}
            baseInfo={translate(isBuyOrSend ? 'trade:buy' : 'trade:sell')}
            quoteInfo={translate(isBuyOrSend ? 'trade:spend' : 'trade:get')}
          />
        </View>
      </Card>
      <View style={styles.tips}>
        {tips.map((tip, index) => (
          <Text key={tip} size="small" centred>
            {tip}
            {index === 0 && onMax && <MaxLink onPress={onMax} />}
          </Text>
        ))}
      </View>
      {info}
    </View>
  );
}

const styles = StyleSheet.create({
  rate: { paddingVertical: 12 },
  entry: { paddingVertical: 12, paddingHorizontal: 16 },
  tips: { marginTop: 12, gap: 4 },
});

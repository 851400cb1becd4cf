import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Card } from '../controls/containers';
import { QoxButton } from '../controls/QoxButton';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { BigNumber } from '../numbers/decimal';
import { useTheme } from '../theme/theme';
import { MaxLink } from './MaxLink';
import { SingleAmountInputs } from './SingleAmountInputs';

type Tip = {
  text: string;
  showBullet?: boolean;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  /** A piece at the end in a style of its own. */
  innerText?: string;
  innerTextStyle?: StyleProp<TextStyle>;
};

type SingleAmountCalculatorProps = React.ComponentProps<typeof SingleAmountInputs> & {
  title: string;
  /** What "Max" types, rounded down. */
  balance: string;
  tips: Tip[];
  showMaxButtonAfterTips?: boolean;
  descBlock?: ReactNode;
  submitTitle: string;
  /** While too little is known to go on with any amount. */
  disabled?: boolean;
  onSubmit: () => void;
};

/** The form for an amount in one unit, from its title to the button that goes on with it. */
export function SingleAmountCalculator({
  title,
  balance,
  tips,
  showMaxButtonAfterTips = false,
  descBlock,
  submitTitle,
  disabled = false,
  onSubmit,
  ...entry
}: SingleAmountCalculatorProps) {
  const { palette } = useTheme();
  const { amount, onChange, precision = 0 } = entry;
  const typeMax = () =>
    onChange(new BigNumber(balance).decimalPlaces(precision, BigNumber.ROUND_DOWN).toString());
  return (
    <View style={styles.form}>
      <View style={styles.titleRow}>
        <Text>{title}</Text>
        {!showMaxButtonAfterTips && (
          <Touchable style={styles.max} onPress={typeMax}>
            <Text style={[styles.maxText, { borderColor: palette.textColor }]}>Max</Text>
          </Touchable>
        )}
      </View>
      <Card backgroundColor={palette.secondaryBgColor}>
        <SingleAmountInputs {...entry} />
      </Card>
      <View style={styles.tips}>
        {tips.map(({ text, showBullet, onPress, style, innerText, innerTextStyle }, index) => (
          <Text
            key={index}
            size="small"
            tone={onPress && 'link'}
            role={onPress && 'button'}
            onPress={onPress}
            style={style}
          >
            {showBullet && '• '}
            {text}
            {!!innerText && <Text style={innerTextStyle}>{innerText}</Text>}
            {showMaxButtonAfterTips && index === tips.length - 1 && <MaxLink onPress={typeMax} />}
          </Text>
        ))}
      </View>
      {descBlock}
      <QoxButton
        title={submitTitle}
        disabled={disabled || !new BigNumber(amount).gt(0)}
        onPress={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  max: { margin: -10, padding: 10 },
  maxText: { paddingHorizontal: 6, borderWidth: 1, borderRadius: 4 },
  tips: { gap: 4 },
});

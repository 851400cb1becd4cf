import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { BigNumber } from './decimal';
import { formatDecimal, readNumber } from './decimalText';
import { numberFont } from './font';

type Format = {
  /** The most decimals shown. */
  precision?: number;
  roundingDown?: boolean;
  withSymbol?: boolean;
};

/** A number rounded and grouped; a placeholder or a mask as it stands. */
export function currencyText(
  value: string | number,
  { precision = 8, roundingDown, withSymbol }: Format,
) {
  const number = readNumber(value);
  const mode = roundingDown ? BigNumber.ROUND_DOWN : BigNumber.ROUND_HALF_UP;
  return (withSymbol ? '$' : '') + (number ? formatDecimal(number, precision, mode) : value);
}

type NumberTextProps = ComponentProps<typeof Text>;

const styles = StyleSheet.create({ number: { fontVariant: ['tabular-nums'] } });

/** One line in the face that numbers are set in. */
export function NumberText({ style, ...props }: NumberTextProps) {
  const { fontWeight, ...rest } = StyleSheet.flatten(style) ?? {};
  return (
    <Text
      {...props}
      numberOfLines={1}
      ellipsizeMode="tail"
      style={[styles.number, rest, numberFont(fontWeight)]}
    />
  );
}

type QoxCurrencyTextProps = Omit<NumberTextProps, 'children'> &
  Format & { children?: string | number };

export const QoxCurrencyText = ({
  children = '',
  precision,
  roundingDown,
  withSymbol,
  ...props
}: QoxCurrencyTextProps) => (
  <NumberText {...props}>
    {currencyText(children, { precision, roundingDown, withSymbol })}
  </NumberText>
);

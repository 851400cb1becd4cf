import { BigNumber, useTheme } from 'kestrova-native-ui';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';

/** The stream tells changes as fractions: "0.0123" reads "+1.23%". */
export function numberToPercentageWithSign(fraction?: string) {
  if (fraction === undefined) return LOADING_PLACEHOLDER;
  const percentage = new BigNumber(fraction).times(100).decimalPlaces(2);
  return `${percentage.isNegative() && !percentage.isZero() ? '-' : '+'}${percentage.abs().toFixed(2)}%`;
}

/** Up and unchanged have one colour, down the other. */
export function useChangeColor(fraction = '0') {
  const { palette } = useTheme();
  return Number(fraction) >= 0 ? palette.bullColor : palette.bearColor;
}

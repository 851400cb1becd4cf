import { Text, useTheme } from 'kestrova-native-ui';
import { isFiat, type FiatCurrency } from '@/api/currency';
import type { HeldCurrency } from '@/api/money/usePortfolio';
import { NO_ROI } from '@/api/money/returns';
import { fitted } from './columns';
import { useAmounts } from './useAmounts';

/** What a coin has earned so far, in percent and in money. */
export function Return({ held, fiat }: { held: HeldCurrency; fiat: FiatCurrency }) {
  const { palette } = useTheme();
  const { worth, isHidden, amount } = useAmounts();
  const { currency, balance, profit, roi, fiatPrecision } = held;
  if (isFiat(currency) || !(Number(balance) > 0) || profit === undefined)
    return <Text>{NO_ROI}</Text>;
  const color = Number(profit) > 0 ? palette.bullColor : palette.bearColor;
  const money = isHidden
    ? amount('0')
    : worth(profit, fiat, { decimals: fiatPrecision, isExact: true });
  return (
    <>
      <Text style={{ color }}>{roi}</Text>
      <Text size="small" {...fitted}>
        {money}
      </Text>
    </>
  );
}

import { BigNumber, formatDecimal } from 'kestrova-native-ui';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { HIDDEN_BALANCE, LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { useRecord } from '@/api/records/records';

type Rounding = {
  decimals?: number;
  /** Fills up with zeros, for amounts beneath each other. */
  isExact?: boolean;
  mode?: BigNumber.RoundingMode;
};

/**
 * Writes amounts of the member's as the wallet shows them: masked while they are hidden, and a placeholder while they
 * aren't known.
 */
export function useAmounts() {
  const { hideAssets } = useRecord('preference');

  function amount(value: string | undefined, { decimals = 20, isExact, mode }: Rounding = {}) {
    if (hideAssets) return HIDDEN_BALANCE;
    if (value === undefined) return LOADING_PLACEHOLDER;
    return isExact
      ? new BigNumber(value).toFormat(decimals, mode ?? BigNumber.ROUND_HALF_UP)
      : formatDecimal(value, decimals, mode);
  }
  const worth = (value: string | undefined, fiat: FiatCurrency, rounding?: Rounding) =>
    `≈${FIAT_CURRENCY[fiat].dollarSymbol} ${amount(value, rounding)}`;
  return { amount, worth, isHidden: hideAssets };
}

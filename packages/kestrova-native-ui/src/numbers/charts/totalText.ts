import { BigNumber } from '../decimal';
import { formatDecimal, readNumber } from '../decimalText';

/** How many digits stand behind one of each unit. */
const UNIT_DIGITS: Record<string, number> = {
  K: 3,
  M: 6,
  B: 9,
  T: 12,
  千: 3,
  萬: 4,
  億: 8,
  兆: 12,
};

/**
 * A total for a place that holds few signs: above 100,000 it is cut to two decimals of the largest of the given units
 * that it fills. Text that is no number stays as it is.
 */
export function totalText(total: string, precision: number, units: string[]) {
  const number = readNumber(total);
  if (!number) return total;
  if (number.lte(100_000)) return formatDecimal(number, number.lt(1) ? 8 : precision);
  const [unit = '', value = number] =
    units
      .map((name) => [name, number.shiftedBy(-UNIT_DIGITS[name]!)] as const)
      .findLast(([, inUnits]) => inUnits.gte(1)) ?? [];
  return formatDecimal(value, 2, BigNumber.ROUND_DOWN) + unit;
}

import { BigNumber, readNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { awaitedText, exactText } from '@/api/money/amountText';
import { UNLIMITED } from '@/api/money/orders';
import { balanceIn } from '@/api/operations/balances';
import type { Translate } from '@/services/i18n';
import type { Bound } from '@/widgets/orders/amountCheck';
import type { Limits } from './operations';

/** What counts for a member of whom the server tells nothing else. */
const STANDARD = { once: '500000', day: '2000000', month: '5000000' };

/** An amount that can be paid out; "unlimited" stays, and what isn't known stays so. */
function payable(amount: string | null | undefined, fiat: FiatCurrency) {
  if (amount === UNLIMITED) return amount;
  const { precision } = FIAT_CURRENCY[fiat];
  return readNumber(amount)?.decimalPlaces(precision, BigNumber.ROUND_DOWN).toFixed();
}

/** How much may leave at once, today and this month, and how much there is. */
export function limitsOf({ me, market, minimumWithdrawal }: Limits, fiat: FiatCurrency) {
  const quotas = market
    ? {
        once: market[`perSell${fiat}Quota`]?.value,
        day: market[`remainingDailyOutbound${fiat}Quota`]?.value,
        month: market[`remainingMonthlyOutbound${fiat}Quota`]?.value,
      }
    : STANDARD;
  return {
    balance: payable(balanceIn(me?.fiatAsset), fiat),
    least: minimumWithdrawal?.[fiat === 'TWD' ? 'twd' : 'usd'] ?? undefined,
    once: payable(quotas.once, fiat),
    day: payable(quotas.day, fiat),
    month: payable(quotas.month, fiat),
  };
}

type Payout = ReturnType<typeof limitsOf>;

/** The most that can be withdrawn now; unknown with any part of it. */
export function largestPayout({ balance, once, day, month }: Payout) {
  const bounds = [balance, once, day, month].filter((limit) => limit !== UNLIMITED);
  const largest = BigNumber.min(...bounds.map((limit) => limit ?? NaN));
  return largest.isFinite() ? largest.toFixed() : undefined;
}

export function boundsOf(
  t: Translate,
  { balance, once, day, month, least }: Payout,
  fiat: FiatCurrency,
) {
  const values = { currency: t(`trade:${fiat}`) };
  return [
    { most: balance, refusal: 'trade:insufficient_balance' },
    { most: once, refusal: 'asset:per_withdraw_limit_alert', unit: fiat },
    { most: day, refusal: 'asset:daily_payout_quota_alert', unit: fiat, values },
    { most: month, refusal: 'asset:monthly_payout_quota_alert', unit: fiat, values },
    { least, refusal: 'asset:min_withdraw_limit_alert', unit: fiat },
  ] satisfies Bound[];
}

/** The limits as the member reads them. */
export function limitTexts(t: Translate, { once, day, month, least }: Payout, fiat: FiatCurrency) {
  const text = (limit: string | undefined, from = '') =>
    limit === UNLIMITED ? t('unlimited') : from + awaitedText(limit, fiat);
  const from = least === undefined ? '' : `${exactText(least)} ~ `;
  return [
    t('asset:per_withdraw_limit', { amount: text(once, from) }),
    t('asset:daily_limit', { amount: text(day) }),
    t('asset:monthly_limit', { amount: text(month) }),
  ];
}

import { UNKNOWN } from 'kestrova-native-ui';
import { amountText } from '@/api/money/amountText';
import { hasText, type Translate } from '@/services/i18n';
import type { Plan } from './operations';

/** How often a plan buys: "daily", "weekly" with a weekday, or "monthly" with a day of the month. */
type Rhythm = { frequencyType?: string | null; frequencyValue?: string | null };

export const RHYTHMS = ['daily', 'weekly', 'monthly'] as const;

export const WEEKDAYS = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/** Orders are placed within this hour. */
const HOUR = '10:00-11:00';

const ordinal = (day: number) =>
  (Math.floor(day / 10) !== 1 && (['st', 'nd', 'rd'] as const)[(day % 10) - 1]) || 'th';

/** The rhythm in words: "Weekly, Sunday", "Monthly, 25th". */
export function rhythmText(t: Translate, { frequencyType, frequencyValue }: Rhythm) {
  const name = `recurring_requests:create.${frequencyType}`;
  const type = hasText(name) ? t(name) : (frequencyType ?? '');
  if (!frequencyValue) return type;
  const value = hasText(frequencyValue) ? t(frequencyValue) : frequencyValue;
  const suffix = frequencyType === 'monthly' ? t(`month.${ordinal(Number(frequencyValue))}`) : '';
  return `${type}, ${value}${suffix}`;
}

/** The same with the time of the day. */
export const scheduleText = (t: Translate, rhythm: Rhythm) =>
  `${rhythmText(t, rhythm)}${rhythm.frequencyValue ? ',' : ''} ${HOUR}`;

/** Which of the member's balances pays. */
export function paymentText(t: Translate, currency: string | null) {
  if (currency === 'TWD') return t('trade:twd_balance');
  if (currency === 'USD') return t('trade:usd_balance');
  return `${currency ?? UNKNOWN} ${t('recurring_requests:balance')}`;
}

/** What each order spends, or buys. */
export const orderText = ({ funds, volume, baseCurrency, quoteCurrency }: Plan) =>
  funds ? amountText(funds, quoteCurrency) : amountText(volume, baseCurrency);

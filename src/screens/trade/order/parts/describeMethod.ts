import { formatDecimal } from 'kestrova-native-ui';
import type { FiatCurrency } from '@/api/currency';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { PAYMENT_LIMIT, TRANSACTION_FEE, type PaymentMethod } from '@/api/money/orders';
import type { User } from '@/api/profile';
import type { Translate, Values } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

/** The most that a bank transfer brings in at once, as banks see it. The app itself knows no limit. */
const BANK_LIMIT = '1500000';

export const grouped = (value: string | undefined) =>
  value === undefined ? LOADING_PLACEHOLDER : formatDecimal(value, 20);

type Situation = {
  fiat: FiatCurrency;
  balance: string | undefined;
  isShort: boolean;
  isExceeded: boolean;
  /** The member's own, if it is known. */
  bank: User['withdrawalBankAccount'];
};

type MethodTexts = {
  label: string;
  tip: [TextKey, Values];
  /** Why the method can't pay for the order. */
  warning?: string | false;
  isBest?: boolean;
};

/** What tells one way to pay from the others. */
export function describeMethod(
  method: PaymentMethod,
  t: Translate,
  { fiat, balance, isShort, isExceeded, bank }: Situation,
): MethodTexts {
  const { bankName, bankAccountNumber } = bank ?? {};
  const exceeded = isExceeded && t('trade:exceeded_limit');
  switch (method) {
    case 'LINE_BANK':
      return {
        label: t('trade:payment_type_LINE_BANK'),
        tip: ['trade:payment_type_LINE_BANK_tip', { limit: grouped(PAYMENT_LIMIT.LINE_BANK) }],
        warning: exceeded,
        isBest: true,
      };
    case 'ATM':
      return {
        label:
          bankName && bankAccountNumber
            ? `${bankName} *${bankAccountNumber.slice(-4)}`
            : t('trade:payment_type_ATM'),
        tip: ['trade:payment_type_BANK_tip', { limit: grouped(BANK_LIMIT) }],
      };
    case 'HILIFE':
      return {
        label: t('trade:payment_type_HILIFE'),
        tip: [
          'trade:payment_type_convenient_store_tip',
          {
            limit: `${grouped(PAYMENT_LIMIT.HILIFE)} TWD`,
            exceededLimit: exceeded || '',
            fee: `${TRANSACTION_FEE.HILIFE} TWD`,
          },
        ],
      };
    default:
      return {
        label: t(`trade:payment_type_${fiat}_BALANCE`),
        tip: [`trade:payment_type_${fiat}_BALANCE_tip`, { balance: grouped(balance) }],
        warning: isShort && t('trade:insufficient_balance'),
        isBest: fiat === 'TWD',
      };
  }
}

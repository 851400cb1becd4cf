import { BigNumber, readNumber } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import { DEFI_ACCOUNTS } from '@/services/settings';
import type { Bound } from '@/widgets/orders/amountCheck';
import { placeOf, type Contact } from '@/widgets/contacts/contact';
import type { Terms } from './operations';

/**
 * What the network takes out of the amount; unknown where the server names no fee, or while the contact's network fails.
 * Members pay none.
 */
export function feeTo(contact: Contact, fees: Terms['fees']) {
  if (hasFailed(contact, 'isInternal', 'currencyVersion')) return undefined;
  const { isInternal, currencyVersion } = contact;
  if (isInternal) return '0';
  const network = currencyVersion || 'btc';
  const known = Object.entries(fees ?? {}).find(([code]) => code === network)?.[1];
  return readNumber(known)?.toFixed();
}

/** What arrives; unknown with the fee. */
export function actualAmount(amount: string, fee: string | undefined) {
  const actual = new BigNumber(amount || 0).minus(fee ?? NaN);
  return actual.isFinite() ? BigNumber.max(actual, 0).toFixed() : undefined;
}

type Limits = Pick<Terms, 'minimum'> & { balance: string | null | undefined };

/** Members may send each other as little as they like. */
export const boundsOf = ({ isInternal }: Contact, { balance, minimum }: Limits): Bound[] => [
  { most: balance, refusal: 'trade:available_amount_alert' },
  ...(isInternal
    ? []
    : [
        {
          least: minimum?.value,
          refusal: 'trade:min_transaction_limit_alert' as const,
          unit: minimum?.currency ?? '',
        },
      ]),
];

/** The amount as the server takes it: with all decimals of the coin, and never more than was typed. */
export const sentAmount = (amount: string, precision: number) =>
  new BigNumber(amount).toFixed(precision, BigNumber.ROUND_DOWN);

/** Whether a contact is an account of the DeFi product, whose contract has to be agreed to first. */
export const isDefiAccount = (contact: Contact) => DEFI_ACCOUNTS.includes(placeOf(contact));

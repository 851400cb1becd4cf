import { BANK_ACCOUNT_STATUS, type User } from '@/api/profile';
import { hasText, type Translate } from '@/services/i18n';

/** As much of an account's number as its owner knows it by. */
export const ending = (number = '') => number && `*${number.slice(-4)}`;

/** What the list says of the USD account. */
export function usdAccountRow(
  { status = '', bankAccountNumber }: User<'usdBankAccount'>['usdBankAccount'],
  t: Translate,
) {
  const { UNVERIFIED, REJECTED, VERIFIED } = BANK_ACCOUNT_STATUS;
  const state = bankAccountNumber ? status : UNVERIFIED;
  const isOpen = state === UNVERIFIED || state === REJECTED;
  const key = `payment_methods:status.${state}`;
  return {
    text: t(isOpen ? 'payment_methods:bind_union_bank' : 'payment_methods:union_bank'),
    value: state === VERIFIED ? ending(bankAccountNumber) : hasText(key) ? t(key) : state,
    isOpen,
  };
}

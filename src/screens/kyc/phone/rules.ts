import { trimmedPhoneNumber, type User } from '@/api/profile';

const MOST_KEYS = 15;

/** What a key of the phone's keypad makes of the number. */
export function withKey(typed: string, key: string) {
  if (key === 'clear') return '';
  if (key === 'delete') return typed.slice(0, -1);
  return typed.length < MOST_KEYS ? typed + key : typed;
}

/** Whether a number is the one that the member has; with or without its leading zero. */
export const isCurrent = (
  { phoneCountryCode, phoneNumber }: Pick<User, 'phoneCountryCode' | 'phoneNumber'>,
  dialCode: string,
  number: string,
) => phoneCountryCode === dialCode && trimmedPhoneNumber(phoneCountryCode, phoneNumber) === number;

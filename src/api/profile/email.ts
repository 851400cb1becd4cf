import { EMPLOYEE_DOMAINS } from '@/services/settings';

export const isEmployee = (email: string) =>
  EMPLOYEE_DOMAINS.some((domain) => email.endsWith(`@${domain}`));

/** Enough of an address for its owner to recognise it. */
export function maskedEmail(email: string) {
  const [account = '', domain] = email.split('@');
  return email && `${account.slice(0, 2)}***@${domain}`;
}

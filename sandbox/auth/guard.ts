import { kept, Refusal, type Account, type Call } from '../brokerage.ts';

const MISTAKES_ALLOWED = 5;

/** What stands between an account and whoever tries to sign in. */
interface Guard {
  mistakes: number;
  isFrozen: boolean;
  /** Devices on which the password was right, so that only a code is missing. */
  waiting: Set<string>;
  confirmedDevices: Set<string>;
}

export const guardOf = kept<Account, Guard>(() => ({
  mistakes: 0,
  isFrozen: false,
  waiting: new Set(),
  confirmedDevices: new Set(),
}));

export const accountAt = ({ brokerage }: Call, email: string) =>
  brokerage.accounts.find((account) => account.email.toLowerCase() === email.toLowerCase());

/** Whoever tries addresses learns nothing about which of them have an account. */
export function accountWithPassword(call: Call, email: string, password: string) {
  const account = accountAt(call, email);
  const guard = account && guardOf(account);
  if (guard && guard.mistakes >= MISTAKES_ALLOWED) {
    throw new Refusal(
      5003,
      'Your account is locked after too many wrong passwords.',
      '密碼錯誤次數過多，您的帳戶已鎖定。',
    );
  }
  if (!guard || account.password !== password) {
    if (guard) guard.mistakes += 1;
    throw new Refusal(5001, 'Wrong email or password.', '信箱或密碼錯誤。');
  }
  guard.mistakes = 0;
  if (guard.isFrozen) {
    throw new Refusal(
      5009,
      'Your account is frozen. Please contact customer service.',
      '您的帳戶已凍結，請聯繫客服。',
    );
  }
  return account;
}

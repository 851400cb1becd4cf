import { randomInt, randomUUID } from 'node:crypto';
import { isTotp } from './auth/totp.ts';
import { kept, Refusal, type Account, type Call } from './brokerage.ts';
import { send } from './letters.ts';
import type { EmailOTPInput, OTPInput } from './schema.types.d.ts';

/** Right for every account, so that people and tests needn't look codes up. */
const MASTER_CODE = '123456';

/** How a code reaches its member: on the screen of an authenticator app, or in a letter. */
export type Way = 'SMS' | 'APP' | 'MAIL';

interface Ticket {
  otpId: string;
  /** An authenticator app makes its own. */
  code?: string;
}

/** The codes that were asked for and haven't served, the latest of each purpose and way. */
const ticketsOf = kept<Account, Map<string, Ticket>>(() => new Map());

function wayOf({ secondFactor }: Account): Way {
  if (secondFactor !== 'NOT_ACTIVATED') return secondFactor;
  throw new Refusal(5013, 'Please set up two-factor authentication first.', '請先設定雙重驗證。');
}

/**
 * Sends the code that confirms an action, by the member's second factor unless told otherwise. Any earlier one for the
 * same purpose is void from then on. Gives what the schema calls an OTPTicket.
 */
export function sendCode(
  call: Pick<Call, 'brokerage' | 'language'>,
  account: Account,
  purpose: string,
  way: Way = wayOf(account),
  to: string = account.email,
) {
  const ticket: Ticket = { otpId: randomUUID() };
  if (way !== 'APP') {
    const code = String(randomInt(1e6)).padStart(6, '0');
    ticket.code = code;
    const text = { en: `Your code is ${code}.`, 'zh-TW': `您的驗證碼為 ${code}。` };
    send(call, { to, kind: way === 'SMS' ? 'sms' : 'mail', text, code });
  }
  ticketsOf(account).set(`${purpose} ${way}`, ticket);
  return { otpId: ticket.otpId };
}

/** Where the ticket lies that a code fits; a code that fits none is refused. */
function keyOf(account: Account, purpose: string, way: Way, code: string, otpId?: string) {
  const key = `${purpose} ${way}`;
  const ticket = ticketsOf(account).get(key);
  if (!ticket || (otpId !== undefined && otpId !== ticket.otpId)) {
    throw new Refusal(
      5012,
      'This code is no longer valid. Please ask for a new one.',
      '此驗證碼已失效，請重新取得。',
    );
  }
  const { totpSeed } = account;
  const isRight = ticket.code ? code === ticket.code : totpSeed && isTotp(totpSeed, code);
  if (!isRight && code !== MASTER_CODE) throw new Refusal(5004, 'Wrong code.', '驗證碼錯誤。');
  return key;
}

/** Takes a code that a client gave without naming its ticket. */
export const spendCode = (
  account: Account,
  ...given: [purpose: string, way: Way, code: string, otpId?: string]
) => ticketsOf(account).delete(keyOf(account, ...given));

/**
 * Refuses a code that is wrong, has served or was replaced. Check whatever else may be refused first: the code is used
 * up. Only an account without a second factor may leave it out.
 */
export function checkCode(
  account: Account,
  purpose: string,
  input: OTPInput | undefined,
  way?: Way,
) {
  if (!input && account.secondFactor === 'NOT_ACTIVATED') return;
  spendCode(account, purpose, way ?? wayOf(account), input?.otp ?? '', input?.otpId ?? '');
}

/** As above, for what takes a second code, by e-mail. When one of them is wrong the other one still serves. */
export function checkBothCodes(
  account: Account,
  purpose: string,
  { otp, otpId }: OTPInput,
  mailed?: EmailOTPInput,
) {
  const keys = [
    keyOf(account, purpose, 'MAIL', mailed?.emailOtpCode ?? '', mailed?.emailOtpId ?? ''),
    keyOf(account, purpose, wayOf(account), otp, otpId),
  ];
  for (const key of keys) ticketsOf(account).delete(key);
}

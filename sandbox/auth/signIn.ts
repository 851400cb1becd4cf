import { randomInt } from 'node:crypto';
import { kept, Refusal, type Account, type Area, type Call } from '../brokerage.ts';
import { LIFETIME, openSession, randomToken } from './sessions.ts';
import { isTotp } from './totp.ts';

const MISTAKES_ALLOWED = 5;

/** Right for every account, so that people and tests needn't look codes up. */
const MASTER_CODE = '123456';

/** What stands between an account and whoever tries to sign in. */
interface Guard {
  mistakes: number;
  smsCode?: string;
  /** Devices on which the password was right, so that only a code is missing. */
  waiting: Set<string>;
  confirmedDevices: Set<string>;
  /** The token of the latest link that was mailed to confirm a device. */
  deviceToken?: string;
}

const guardOf = kept<Account, Guard>(() => ({
  mistakes: 0,
  waiting: new Set(),
  confirmedDevices: new Set(),
}));

const accountAt = ({ brokerage }: Call, email: string) =>
  brokerage.accounts.find((account) => account.email === email.toLowerCase());

/** Whoever tries addresses learns nothing about which of them have an account. */
function accountWithPassword(call: Call, email: string, password: string) {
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
  return account;
}

function checkDevice(account: Account, { brokerage, device, origin, language }: Call) {
  const guard = guardOf(account);
  if (!account.confirmsDevices || guard.confirmedDevices.has(device)) return;
  guard.deviceToken = randomToken();
  const text = {
    en: 'Somebody signs in to your account on a new device. If it is you, open this link.',
    'zh-TW': '有新裝置嘗試登入您的帳戶。若為您本人，請開啟此連結。',
  };
  const did = encodeURIComponent(device);
  brokerage.outbox.unshift({
    to: account.email,
    kind: 'mail',
    text: text[language],
    link: `${origin}/user/${guard.deviceToken}/device/authorization?did=${did}`,
    sentAt: Date.now(),
  });
  throw new Refusal(
    5010,
    'This device is new to your account. Open the link that we have mailed to you, then sign in again.',
    '此裝置尚未授權。請開啟我們寄到您信箱的連結，再重新登入。',
  );
}

/** A code alone signs nobody in: the password was given on the same device just before. */
function accountWaiting(call: Call, email: string) {
  const account = accountAt(call, email);
  if (account && guardOf(account).waiting.has(call.device)) return account;
  throw new Refusal(5002, 'Please enter your password again.', '請重新輸入密碼。');
}

function isRightCode(account: Account, factor: string, code: string) {
  if (code === MASTER_CODE) return true;
  if (factor === 'SMS') return code === guardOf(account).smsCode;
  return account.totpSeed !== undefined && isTotp(account.totpSeed, code);
}

interface SecondFactor {
  twoFactorType: string;
  email: string;
  otpCode: string;
}

export const signIn: Area = {
  Mutation: {
    signIn({ account: email, password }: { account: string; password: string }, call) {
      const account = accountWithPassword(call, email, password);
      checkDevice(account, call);
      const { secondFactor, isActivated } = account;
      const isComplete = secondFactor === 'NOT_ACTIVATED';
      if (!isComplete) guardOf(account).waiting.add(call.device);
      return {
        account: account.email,
        email: account.email,
        isActivated,
        currentTwoFactor: secondFactor,
        enabledTwoFactors: { NOT_ACTIVATED: [], SMS: ['SMS'], APP: ['SMS', 'APP'] }[secondFactor],
        ...(isComplete
          ? openSession(call.brokerage, account)
          : { accessToken: '', refreshToken: '', createdAt: '' }),
      };
    },

    sendSMSCode({ email }: { email: string }, call) {
      const account = accountWaiting(call, email);
      const code = String(randomInt(1e6)).padStart(6, '0');
      const text = { en: `Your code is ${code}.`, 'zh-TW': `您的驗證碼為 ${code}。` };
      guardOf(account).smsCode = code;
      call.brokerage.outbox.unshift({
        to: account.email,
        kind: 'sms',
        text: text[call.language],
        code,
        sentAt: Date.now(),
      });
      return true;
    },

    verifyTwoFactorCode({ twoFactorType, email, otpCode }: SecondFactor, call) {
      const account = accountWaiting(call, email);
      if (!isRightCode(account, twoFactorType, otpCode)) {
        throw new Refusal(5004, 'Wrong code.', '驗證碼錯誤。');
      }
      guardOf(account).waiting.delete(call.device);
      guardOf(account).smsCode = undefined;
      return {
        account: account.email,
        isActivated: account.isActivated,
        expiresAfterSeconds: LIFETIME,
        ...openSession(call.brokerage, account),
      };
    },

    deviceVerify({ token, didFromEmail }: { token: string; didFromEmail: string }, call) {
      const account = call.brokerage.accounts.find((each) => guardOf(each).deviceToken === token);
      if (!account) throw new Refusal(5011, 'This link is no longer valid.', '此連結已失效。');
      guardOf(account).deviceToken = undefined;
      guardOf(account).confirmedDevices.add(didFromEmail);
      return true;
    },
  },
};

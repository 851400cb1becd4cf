import { kept, Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';
import { sendCode, spendCode } from '../codes.ts';
import { send } from '../letters.ts';
import { LIFETIME, openSession, randomToken } from './sessions.ts';

const MISTAKES_ALLOWED = 5;

/** What the code of a sign-in is for. */
const SIGN_IN = 'sign in';

/** What stands between an account and whoever tries to sign in. */
interface Guard {
  mistakes: number;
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

function checkDevice(account: Account, call: Call) {
  const { device, origin } = call;
  const guard = guardOf(account);
  if (!account.confirmsDevices || guard.confirmedDevices.has(device)) return;
  guard.deviceToken = randomToken();
  const text = {
    en: 'Somebody signs in to your account on a new device. If it is you, open this link.',
    'zh-TW': '有新裝置嘗試登入您的帳戶。若為您本人，請開啟此連結。',
  };
  const did = encodeURIComponent(device);
  send(call, {
    to: account.email,
    kind: 'mail',
    text,
    link: `${origin}/user/${guard.deviceToken}/device/authorization?did=${did}`,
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

/** What the app keeps of a sign-in. The token pair is empty while the second factor is due. */
const signInResult = (account: Account, pair: ReturnType<typeof openSession>) => ({
  account: account.email,
  email: account.email,
  isActivated: account.isActivated,
  currentTwoFactor: account.secondFactor,
  enabledTwoFactors: { NOT_ACTIVATED: [], SMS: ['SMS'], APP: ['SMS', 'APP'] }[account.secondFactor],
  ...pair,
});

/** Signs somebody in without asking for anything. */
export const signInFromOutside = (brokerage: Brokerage, account: Account) =>
  signInResult(account, openSession(brokerage, account));

export const signIn: Area = {
  Mutation: {
    signIn({ account: email, password }, call) {
      const account = accountWithPassword(call, email, password);
      checkDevice(account, call);
      if (account.secondFactor === 'NOT_ACTIVATED') {
        return signInFromOutside(call.brokerage, account);
      }
      guardOf(account).waiting.add(call.device);
      if (account.secondFactor === 'APP') sendCode(call, account, SIGN_IN);
      return signInResult(account, { accessToken: '', refreshToken: '', createdAt: '' });
    },

    sendSMSCode({ email }, call) {
      sendCode(call, accountWaiting(call, email), SIGN_IN, 'SMS');
      return true;
    },

    verifyTwoFactorCode({ twoFactorType, email, otpCode }, call) {
      const account = accountWaiting(call, email);
      spendCode(account, SIGN_IN, twoFactorType, otpCode);
      guardOf(account).waiting.delete(call.device);
      return {
        account: account.email,
        isActivated: account.isActivated,
        expiresAfterSeconds: LIFETIME,
        ...openSession(call.brokerage, account),
      };
    },

    deviceVerify({ token, didFromEmail }, call) {
      const account = call.brokerage.accounts.find((each) => guardOf(each).deviceToken === token);
      if (!account) throw new Refusal(5011, 'This link is no longer valid.', '此連結已失效。');
      guardOf(account).deviceToken = undefined;
      guardOf(account).confirmedDevices.add(didFromEmail);
      return true;
    },
  },
};

import { Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';
import { sendCode, spendCode } from '../codes.ts';
import { accountAt, accountWithPassword, guardOf } from './guard.ts';
import { followLink, mailLink } from './links.ts';
import { LIFETIME, openSession } from './sessions.ts';
import { enabledFactors } from './twoFactor.ts';

/** What the code of a sign-in is for. */
const SIGN_IN = 'sign in';

function checkDevice(account: Account, call: Call) {
  const { device } = call;
  if (!account.confirmsDevices || guardOf(account).confirmedDevices.has(device)) return;
  const did = encodeURIComponent(device);
  mailLink(call, account, 'device', `/user/:token/device/authorization?did=${did}`, {
    en: 'Somebody signs in to your account on a new device. If it is you, open this link.',
    'zh-TW': '有新裝置嘗試登入您的帳戶。若為您本人，請開啟此連結。',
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
  enabledTwoFactors: enabledFactors(account),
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
      const account = followLink(call, 'device', token);
      if (!didFromEmail)
        throw new Refusal(5016, 'This link names no device.', '此連結未包含裝置資訊。');
      guardOf(account).confirmedDevices.add(didFromEmail);
      return true;
    },
  },
};

/*
 * Opens accounts for newcomers and lets them prove their address by a mailed link. Signing up
 * stores the account at level 0, mails the link and returns a session at once, so a member is
 * signed in before being activated. Following the link leads to activate, which flips isActivated
 * and opens a session of its own. Until then the letter can be asked for again.
 */
import { openAccount } from '../accounts.ts';
import { Refusal, type Account, type Area, type Call } from '../brokerage.ts';
import { accountAt } from './guard.ts';
import { followLink, mailLink } from './links.ts';
import { checkPassword } from './passwords.ts';
import { LIFETIME, openSession } from './sessions.ts';

const invite = (call: Call, account: Account) =>
  mailLink(call, account, 'activation', '/users/invitation/accept?invitation_token=:token', {
    en: 'Welcome to Kestrova. Open this link to activate your account.',
    'zh-TW': '歡迎加入 Kestrova。請開啟此連結以啟用帳戶。',
  });

export const signUp: Area = {
  Mutation: {
    signUpWithToken({ account: email, password }, call) {
      if (accountAt(call, email)) {
        throw new Refusal(5015, 'This email is already in use.', '此信箱已被使用。');
      }
      // Comes before openAccount and the push, so that a refused password leaves no account
      // behind.
      checkPassword(password);
      const account = openAccount({
        email,
        password,
        shows: 'Signed up here',
        name: '',
        level: 0,
        isActivated: false,
        secondFactor: 'NOT_ACTIVATED',
        verification: 'unverified',
        banks: [],
      });
      call.brokerage.accounts.push(account);
      invite(call, account);
      return openSession(call.brokerage, account);
    },

    /** Whoever tries addresses learns nothing about which of them have an account. */
    resendInvitation({ account: email }, call) {
      const account = accountAt(call, email);
      if (account && !account.isActivated) invite(call, account);
      return true;
    },

    activate({ invitationToken }, call) {
      const account = followLink(call, 'activation', invitationToken);
      account.isActivated = true;
      return {
        account: account.email,
        isActivated: true,
        expiresAfterSeconds: LIFETIME,
        ...openSession(call.brokerage, account),
      };
    },
  },
};

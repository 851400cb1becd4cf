import type { Area } from '../brokerage.ts';
import { accountAt, guardOf } from './guard.ts';
import { followLink, mailLink } from './links.ts';
import { endSessions } from './sessions.ts';

/** Opening an account that wrong passwords have locked, and closing one that is in danger. */
export const locks: Area = {
  Mutation: {
    unlock({ email }, call) {
      const account = accountAt(call, email);
      if (account) {
        mailLink(call, account, 'unlock', '/users/unlock?unlock_token=:token', {
          en: 'Open this link to unlock your account.',
          'zh-TW': '請開啟此連結以解鎖帳戶。',
        });
      }
      return true;
    },

    unlockVerify({ token }, call) {
      guardOf(followLink(call, 'unlock', token)).mistakes = 0;
      return true;
    },

    freeze({ token }, call) {
      const account = followLink(call, 'freeze', token);
      guardOf(account).isFrozen = true;
      endSessions(call.brokerage, account);
      return true;
    },
  },
};

import { Refusal, type Account, type Area } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { accountAt, guardOf } from './guard.ts';
import { followLink, mailLink, ownerOfLink } from './links.ts';
import { endSessions, member } from './sessions.ts';

const CHANGE = 'change password';
const RESET = 'reset password';

/** Refuses a password that nobody may have. */
export function checkPassword(password: string, confirmation = password) {
  if (password !== confirmation) {
    throw new Refusal(5007, 'The passwords do not match.', '兩次輸入的密碼不一致。');
  }
  if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d).{8,}$/s.test(password)) {
    throw new Refusal(5006, 'This password is too weak.', '密碼強度不足。');
  }
}

interface Change {
  oldPassword: string;
  newPassword: string;
  newPasswordConfirmation: string;
}

function checkChange(account: Account, change: Change) {
  const { oldPassword, newPassword, newPasswordConfirmation } = change;
  if (oldPassword !== account.password) {
    throw new Refusal(5001, 'The old password is wrong.', '舊密碼錯誤。');
  }
  checkPassword(newPassword, newPasswordConfirmation);
  if (newPassword === oldPassword) {
    throw new Refusal(5008, 'Please choose another password.', '新密碼不可與舊密碼相同。');
  }
}

export const passwords: Area = {
  Query: {
    getTwoFactorTypeWithToken: ({ token }, call) => ownerOfLink(call, 'reset', token).secondFactor,
  },
  Mutation: {
    sendChangePasswordOTP({ changePasswordInput }, call) {
      const account = member(call);
      checkChange(account, changePasswordInput);
      return sendCode(call, account, CHANGE);
    },

    changePassword({ changePasswordInput, otpInput }, call) {
      const account = member(call);
      checkChange(account, changePasswordInput);
      checkCode(account, CHANGE, otpInput);
      account.password = changePasswordInput.newPassword;
      endSessions(call.brokerage, account, call.token);
      mailLink(call, account, 'freeze', '/freeze/:token/edit', {
        en: 'Your password has been changed. If it was not you, freeze your account by this link.',
        'zh-TW': '您的密碼已變更。若非您本人操作，請開啟此連結凍結帳戶。',
      });
      return true;
    },

    /** Whoever tries addresses learns nothing about which of them have an account. */
    forgotPassword({ email }, call) {
      const account = accountAt(call, email);
      if (account) {
        mailLink(call, account, 'reset', '/users/password/edit?reset_password_token=:token', {
          en: 'Open this link to choose a new password.',
          'zh-TW': '請開啟此連結以設定新密碼。',
        });
      }
      return true;
    },

    sendResetPasswordOTP({ resetPasswordInput: input }, call) {
      const account = ownerOfLink(call, 'reset', input.token);
      checkPassword(input.password, input.passwordConfirmation);
      return sendCode(call, account, RESET);
    },

    resetPassword({ resetPasswordInput: input, otpInput }, call) {
      const account = ownerOfLink(call, 'reset', input.token);
      checkPassword(input.password, input.passwordConfirmation);
      checkCode(account, RESET, otpInput);
      followLink(call, 'reset', input.token);
      account.password = input.password;
      guardOf(account).mistakes = 0;
      endSessions(call.brokerage, account);
      return true;
    },
  },
};

/*
 * Words resetting a forgotten password, from the mail to success.
 */
import type { Texts } from '../texts';
import type { forgot as en } from '../en/forgot';

export const forgot: Texts<typeof en> = {
  reset_password: '重設密碼',
  email_sent: '信件已發送',
  reset_password_success: '密碼重設成功',
};

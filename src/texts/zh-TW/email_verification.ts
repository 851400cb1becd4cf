/*
 * Tells the user where the verification mail went and what to do next; `email` is the address
 * shown.
 */
import type { Texts } from '../texts';
import type { email_verification as en } from '../en/email_verification';

export const email_verification: Texts<typeof en> = {
  nav_title: '信箱驗證',
  title: '驗證信已寄出',
  desc1: '驗證信已經寄送到 {{email}}，請前往您的信箱檢查。',
  desc2: '請點選信中的連結以啟用帳戶，並繼續完成註冊。',
  resend: '重新寄送驗證信',
  email_resent: '驗證信已重新寄出',
  not_received: '沒有收到驗證信嗎？',
};

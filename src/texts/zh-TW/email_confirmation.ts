/*
 * Words confirming an email address; the failure text covers an outdated link as well as an
 * already active account, which can sign in directly.
 */
import type { Texts } from '../texts';
import type { email_confirmation as en } from '../en/email_confirmation';

export const email_confirmation: Texts<typeof en> = {
  nav_title: '信箱驗證',
  title_pending: '信箱驗證中...',
  title_failure: '信箱驗證失敗',
  title_success: '帳戶已啟用',
  desc_failure: '發生了些錯誤，請確認您點選的是最新一封驗證信中的連結。若帳戶已啟用，請直接登入。',
  desc_success: '就差一步！完成手機驗證，隨時隨地都能使用 Kestrova 錢包。',
  verify_phone_number: '驗證手機號碼',
};

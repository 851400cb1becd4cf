/*
 * Words signing in and names the account levels.
 */
import type { Texts } from '../texts';
import type { auth as en } from '../en/auth';

/**
 * Levels don't follow from the key names alone: `type_coin_2` shows LV2, `type_fiat` LV3.
 */
export const auth: Texts<typeof en> = {
  subtitle: '登入您的 Kestrova 帳戶',
  type_guest: '訪客',
  type_coin_1: 'LV1',
  type_coin_2: 'LV2',
  type_fiat: 'LV3',
  email_verification_warning: '需要驗證信箱',
  update_account_setting: '更新帳號設定',
  resend_sms: '重取驗證碼',
};

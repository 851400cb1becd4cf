/*
 * Introduces linking an account to a third party through the API.
 */
import type { Texts } from '../texts';
import type { api_auth as en } from '../en/api_auth';

/**
 * `desc2` takes a menu path from the caller; `desc2_path` holds one as its own key.
 */
export const api_auth: Texts<typeof en> = {
  title: '連結 Kestrova',
  caption: '透過 Kestrova API 連結',
  desc1: '第三方服務希望使用您的帳戶。請完成以下步驟進行連結：',
  steps: '➊ 登入 / 註冊 Kestrova 帳戶\n➋ API 授權',
  desc2: '您可以隨時前往 Kestrova 網站中斷此服務的連結：\n<0>{{ path }}</0>',
  desc2_path: '我的 → 應用程式與網站',
};

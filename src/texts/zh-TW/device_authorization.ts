/*
 * Reports a device's authorisation as pending or successful, then sends the user back to sign in.
 */
import type { Texts } from '../texts';
import type { device_authorization as en } from '../en/device_authorization';

export const device_authorization: Texts<typeof en> = {
  nav_title: '確認裝置授權',
  title_pending: '裝置授權中...',
  title_success: '裝置授權成功，請回到 App 或網頁重新登入。',
};

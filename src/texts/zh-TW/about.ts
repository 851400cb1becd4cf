/*
 * Labels the app's version and connection details in Traditional Chinese.
 */
import type { Texts } from '../texts';
import type { about as en } from '../en/about';

export const about: Texts<typeof en> = {
  nav_title: '關於',
  name: '名稱',
  version: '版本',
  build_number: '版本編號',
  status: '連線狀態',
};

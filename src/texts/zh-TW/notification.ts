import type { Texts } from '../texts';
import type { notification as en } from '../en/notification';

export const notification: Texts<typeof en> = {
  purpose_title: '開啟推播通知',
  purpose_desc: '我們將推送重要審核通知、到價通知及其他用戶通知給您。',
};

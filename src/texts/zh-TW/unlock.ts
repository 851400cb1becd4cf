import type { Texts } from '../texts';
import type { unlock as en } from '../en/unlock';

export const unlock: Texts<typeof en> = {
  unlock_account: '解鎖帳戶',
  send_unlock_link: '寄送解鎖連結',
  email_sent: '信件已發送',
  title_pending: '帳戶解鎖中...',
  title_success: '解鎖成功，請回到 App 或網頁重新登入。',
};

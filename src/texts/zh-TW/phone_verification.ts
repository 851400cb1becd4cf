import type { Texts } from '../texts';
import type { phone_verification as en } from '../en/phone_verification';

export const phone_verification: Texts<typeof en> = {
  nav_title: '手機驗證',
  title: '輸入您的手機號碼',
  receive_verification_code: '取得驗證碼',
  change_phone: '變更手機號碼',
  change_phone_warning: '在第二證件通過驗證前，將暫停您的買賣功能，並且 24 小時內無法發送。',
  new_phone_title: '輸入您的新手機號碼',
  old_phone_title: '輸入您的舊手機號碼',
  old_phone_not_matched: '您提供的帳戶資料不正確。',
  new_phone_same_as_old_phone: '您輸入的手機號碼與目前的號碼相同。',
  suspended_reminder: '設定或變更雙重驗證後，發送功能將暫停 24 小時。',
};

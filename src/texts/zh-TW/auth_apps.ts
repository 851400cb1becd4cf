/*
 * Words listing and removing the third party services linked to an account.
 */
import type { Texts } from '../texts';
import type { auth_apps as en } from '../en/auth_apps';

/**
 * `name` lands mid-sentence in the delete question, so it goes in without punctuation.
 */
export const auth_apps: Texts<typeof en> = {
  desc: '透過 Kestrova API，第三方服務可以存取您的帳戶並下單。',
  no_record: '無歷史紀錄',
  created_date: '建立日期：{{ date }}',
  deleted_success: '已刪除 API',
  delete_confirm_title: '刪除 API',
  delete_confirm_desc:
    '確定要停止 {{ name }} 存取您的帳戶嗎？\n\n刪除此 API 後，如要使用須重新連結。',
};

/*
 * Asks before freezing an account and warns that reactivating it goes through customer service.
 */
import type { Texts } from '../texts';
import type { freeze as en } from '../en/freeze';

export const freeze: Texts<typeof en> = {
  freeze_account: '凍結帳戶',
  freeze_success: '您的帳戶已凍結。',
  freeze_failure: '無法凍結帳戶。',
  note: '確定要凍結您的帳戶嗎？凍結後將無法登入及交易，如需重新啟用帳戶，請聯絡客服。',
};

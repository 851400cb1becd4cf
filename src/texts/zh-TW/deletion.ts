/*
 * Explains how an account is deleted and that this is final.
 */
import type { Texts } from '../texts';
import type { deletion as en } from '../en/deletion';

/**
 * `delete_account_alert_desc` shortens `desc1`; both promise the form within one working day, so
 * they change together.
 */
export const deletion: Texts<typeof en> = {
  desc1:
    '為確保您的帳戶安全並保護您的資產，Kestrova 會謹慎審核刪除帳戶的申請。確認刪除後，平台將於一個工作天內以電子郵件寄送申請書給您，請查收並回覆相關申請文件。',
  desc2: '如要申請刪除帳戶，請繼續操作。',
  note: 'ⓘ 注意：帳戶刪除後無法復原。',
  delete_account_alert_desc:
    '確認刪除後，平台將於一個工作天內以電子郵件寄送申請書給您，請回覆申請文件。',
};

import type { Texts } from '../texts';
import type { redemption as en } from '../en/redemption';

export const redemption: Texts<typeof en> = {
  apply_code: '使用兌換碼',
  redeem_now: '立即兌換',
  enter_code: '輸入兌換碼',
  to_redeem_desc1: '如要兌換加密貨幣，請',
  to_redeem_desc2: '輸入或掃描兌換碼',
  to_redeem_desc2_web: '輸入兌換碼',
  press_redeem_now: '點選「立即兌換」即可獲得',
  event_name: '活動名稱：',
  scan_redemption_code: '掃描兌換碼',
  currency_worth_nt_dollar: 'NT$ {{fiatValue}} 等值 {{currency}}',
  verification_required: '請先完成驗證',
  verification_required_desc: '須至少完成 LV1 驗證才能繼續。',
  continue_to_verify: '繼續身分驗證',
  redemption_successful: '兌換成功',
};

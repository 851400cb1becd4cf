import type { Texts } from '../texts';
import type { phone_confirmation as en } from '../en/phone_confirmation';

export const phone_confirmation: Texts<typeof en> = {
  nav_title: '簡訊驗證碼',
  title: '輸入簡訊中的 6 位數驗證碼',
  desc: '簡訊已發送至 +{{countryCode}} {{phone}}。',
  code_expires_in: '驗證碼將於 {{seconds}} 秒後失效',
  resend_sms: '重取驗證碼',
  sms_resent: '簡訊已重新發送',
};

import type { Texts } from '../texts';
import type { two_factor as en } from '../en/two_factor';

export const two_factor: Texts<typeof en> = {
  nav_title: '兩步驟驗證',
  title: '輸入身份驗證器中的 6 位數驗證碼',
  sms_countdown: '請在 {{seconds}} 秒內輸入驗證碼',
};

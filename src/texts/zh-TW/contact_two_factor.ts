/*
 * Words fetching and entering 6-digit codes by email, SMS or authenticator.
 */
import type { Texts } from '../texts';
import type { contact_two_factor as en } from '../en/contact_two_factor';

/**
 * `phone` and `email` tell the user where the code goes.
 */
export const contact_two_factor: Texts<typeof en> = {
  title: '兩步驟驗證',
  email_six_digit: '信箱 6 位數驗證碼',
  sms_six_digit: '6 位數 SMS 驗證碼',
  get_code_phone: '驗證碼將傳送至 {{ phone }}',
  auth_six_digit: '6 位數 GA 驗證碼',
  send: '取得驗證碼',
  paste: '貼上',
  resend: '重取驗證碼',
  get_code_in: '驗證碼將寄送至 {{ email }}',
};

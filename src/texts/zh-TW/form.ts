/*
 * Labels the shared form fields and words the consents in Chinese.
 */
import type { Texts } from '../texts';
import type { form as en } from '../en/form';

/**
 * `reCaptcha` is taken out of the type because its texts stay English; the tests list its keys as
 * held by one language, and adding the group here would fail the type check. The agreement
 * sentence wraps `termOfUse` and `privacyPolicy` in tags 0 and 1.
 */
export const form: Texts<Omit<typeof en, 'reCaptcha'>> = {
  phone_number: '手機號碼',
  email: '信箱',
  password: '密碼',
  show_password: '顯示密碼',
  password_manager: '密碼管理工具',
  password_confirmation: '確認密碼',
  use_phone_login: '使用手機號碼登入',
  use_email_login: '使用信箱登入',
  bank_code: '銀行代碼',
  bank_branch_code: '分行代碼',
  account_name: '戶名',
  account_number: '帳號',
  swift_code: 'SWIFT Code',
  bank_transfer_fee: '銀行轉帳手續費',
  agree_terms_and_policies:
    '我確認已年滿 18 歲，並非受日本、美國、歐洲經濟區或其他國家制裁地區的居民或公民，亦未身處該等地區，且同意<0>{{termOfUse}}</0>與<1>{{privacyPolicy}}</1>。',
  term_of_use: '使用條款',
  term_and_condition: '合約條款',
  privacy_policy: '隱私權政策',
  agreement_alert:
    '⚠ 若您所在、國籍所屬或居住的國家、地區或其他司法管轄區禁止使用本服務，或您使用本服務將違反任何適用法律，請勿註冊或使用本服務。',
  email_or_currency_address: 'Kestrova 信箱或 {{currency}} 地址',
  xlm_memo: 'XLM Memo',
  add_a_note: '新增備註（選填）',
  contact_name: '名稱',
};

/*
 * Words changing a password, from the three inputs to success.
 */
import type { Texts } from '../texts';
import type { change_password as en } from '../en/change_password';

/**
 * `note` only describes the rule: at least 8 characters with upper case, lower case and a digit.
 */
export const change_password: Texts<typeof en> = {
  old_password_caption: '舊密碼',
  old_password_placeholder: '輸入舊密碼',
  new_password_caption: '新密碼',
  new_password_placeholder: '輸入新密碼',
  new_password_confirmation_caption: '確認密碼',
  new_password_confirmation_placeholder: '再次輸入新密碼',
  success: '密碼變更成功。',
  note: '密碼須至少 8 個字元，並包含大寫英文字母、小寫英文字母及數字各一個。',
};

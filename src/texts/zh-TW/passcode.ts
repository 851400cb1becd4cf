import type { Texts } from '../texts';
import type { passcode as en } from '../en/passcode';

export const passcode: Texts<typeof en> = {
  passcode_setup: '設定 PIN 碼',
  lockscreen_title: '解鎖',
  create: '輸入新的 PIN 碼',
  confirm: '確認新的 PIN 碼',
  unlock: '輸入 PIN 解鎖',
  touchid_unlock: '使用指紋或 PIN 解鎖',
  attempt: '嘗試次數剩 {{count}} 次',
  remove: '輸入 PIN 解鎖',
  warning:
    '欲啟用指紋 / 臉部辨識解鎖，須先設定 PIN 碼。如果您忘記了 PIN 碼，需要再次登入。登出後 PIN 碼會被清除。',
  unlock_with_fingerprint: '使用指紋解鎖',
  unlock_with_touchid: '使用 Touch ID / Face ID 解鎖',
  retry_warning: '無法辨識您的指紋或臉部',
  pin_confirmation_error: '兩次輸入的密碼不一致，請再試一次',
  unlock_pin_error: '你嘗試輸入多次錯誤的 PIN 碼，請重新登入',
};

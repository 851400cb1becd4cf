/*
 * Collects the Chinese messages for failures of connection, permission and verification, and for
 * actions refused because of the account's state.
 */
import type { Texts } from '../texts';
import type { error as en } from '../en/error';

/**
 * The `unsettled` texts are for a request whose reply never came: it may have gone through, so
 * they send the user to the records before another try. Both blocked-request messages need
 * `errorCode` and `incidentId`; the region one also says that the user's area isn't served. The
 * nonce message shows `clientTime` before `serverTime`, so a wrong clock can be seen. The 10MB in
 * the upload message is fixed wording.
 */
export const error: Texts<typeof en> = {
  network_error: '無法連線至伺服器，請確認網路狀態或稍後再試。',
  network_413_content_too_large: '上傳失敗，請確認檔案大小在 10MB 以內',
  network_error_ota: '檢查 OTA 更新時出現網路錯誤。',
  not_signed_in: '尚未登入',
  already_signed_in: '您已經登入',
  secondary_id_verified: '您的第二證件已過驗證。',
  identity_verified: '您的個人資料及證件己過驗證。',
  identity_not_verified: '您的個人資料及證件尚未過驗證。',
  mfa_not_setup: '請先啟用雙層驗證。',
  no_bank_account: '您尚未上傳任何銀行帳戶。',
  no_identity_information: '請先上傳您的個人資料及證件。',
  has_pending_order: '您尚有未付款的買單，請先取消先前的買單，即可變更銀行帳戶。',
  wrong_qr_code: '錯誤的 {{currency}} 地址, 請再掃描一次。',
  ask_camera_permission: '要求相機權限中',
  no_access_to_camera: '沒有相機權限',
  no_access_to_photos: '沒有相簿權限',
  enable_access_tips: '請啟用相關權限。',
  unable_to_open_settings: '無法開啟權限設定頁面',
  unable_to_open_auth_settings: '無法開啟權限設定。',
  deposit_suspended: '接收已暫停',
  fiat_deposit_suspended: '入金已暫停',
  blocked_by_incapsula_unsupported_region:
    '請求被封鎖. 很抱歉，您所在的地區不在 Kestrova 服務的範圍 (錯誤代碼: {{errorCode}}, id: {{incidentId}})',
  strevan_nonce_invalid: '連線失敗, 請校正裝置時間 ({{clientTime}}, {{serverTime}})',
  please_retry: '請重試',
  page_failed: '目前無法顯示此頁面。',
  unsettled_title: '尚無法確認結果',
  unsettled_desc:
    '連線在收到回覆前中斷，您送出的內容可能已執行，也可能沒有。再次嘗試前，請先查看紀錄。',
  unsettled_look: '查看紀錄',
  cannot_open_url: '無法開啟此 URL：{{url}}',
  not_supported_android_tablet:
    '很抱歉，Kestrova 尚未支援 Android tablet，請改用手機 app 或網頁操作，以確保最佳的使用體驗。',
  go_to_website: '前往 Kestrova 網站',
  no_email_application: '無法開啟郵件, 請寄信至 {{email}}。',
  block_by_incapsula: '請求被封鎖. 請稍後再試 (錯誤代碼: {{errorCode}}, id: {{incidentId}})',
};

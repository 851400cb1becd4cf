export const error = {
  network_error: 'Unable to connect to server. Please check network connection or try again later.',
  network_413_content_too_large: 'Upload failed, please ensure that the file size is within 10MB',
  network_error_ota: 'Network error when checking for OTA updates.',
  not_signed_in: 'Not Signed In',
  already_signed_in: 'You already Signed In',
  secondary_id_verified: 'Your Secondary Identity is already verified.',
  identity_verified: 'Your identity information is already verified.',
  identity_not_verified: 'Your identity information is not verified yet.',
  mfa_not_setup: 'Please set up two-factor authentication first.',
  no_bank_account: "You haven't uploaded any bank account yet.",
  no_identity_information: 'Please upload your identity information and photo ID (ARC) first.',
  has_pending_order: 'Please cancel the pending buy order before changing your bank account.',
  wrong_qr_code: 'Wrong {{currency}} address, please scan again.',
  ask_camera_permission: 'Requesting for camera permission',
  no_access_to_camera: 'No access to camera',
  no_access_to_photos: 'No access to photos',
  enable_access_tips: 'Please enable related access.',
  unable_to_open_settings: 'Unable to open settings.',
  unable_to_open_auth_settings: 'Unable to open the permission settings.',
  deposit_suspended: 'Deposit suspended',
  fiat_deposit_suspended: 'Deposit suspended',
  blocked_by_incapsula_unsupported_region:
    "Request Blocked. Your visiting region is outside of Kestrova's service. (error code: {{errorCode}}, id: {{incidentId}})",
  strevan_nonce_invalid:
    'Failed to connect, please revert your device time to default ({{clientTime}}, {{serverTime}}).',
  please_retry: 'Please retry',
  page_failed: 'This page could not be shown.',
  unsettled_title: 'Result Unknown',
  unsettled_desc:
    'The connection was lost before an answer came, so this may or may not have gone through. Please check your records before you try again.',
  unsettled_look: 'Check records',
  unsettled_again:
    'No answer came to your last try, and we can’t tell yet whether it has gone through. Do you want the same once more?',
  settled_title: 'Already Received',
  settled_desc:
    'Your last try has reached us, although no answer came. Do you want the same once more?',
  settled_look: 'Show it',
  settled_again: 'Once more',
  cannot_open_url: 'Cannot open this URL: {{url}}',
  not_supported_android_tablet:
    'Kestrova is not supported on Android tablet. Please trade via our mobile app or web for the best trading experience. Sorry for the inconvenience.',
  go_to_website: 'Go to Kestrova website',
  no_email_application: 'Unable to open email application. Please send email to {{email}}',
  block_by_incapsula:
    'Request Blocked. Please try again later (error code: {{errorCode}}, id: {{ incidentId }})',
};

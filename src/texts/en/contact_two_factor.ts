export const contact_two_factor = {
  title: 'Verification',
  email_six_digit: 'Email 6-digit code',
  sms_six_digit: 'SMS 6-digit code',
  get_code_phone: 'Get code at {{ phone }}',
  auth_six_digit: 'Authentication 6-digit code',
  send: 'Get Code',
  paste: 'Paste',
  resend: 'Resend',
  get_code_in: 'Get code in {{ email }}',
};

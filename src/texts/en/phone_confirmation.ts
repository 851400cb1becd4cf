/**
 * Words the SMS code step; the plus sign is part of `desc`, so `countryCode` goes in as bare
 * digits, such as 886.
 */
export const phone_confirmation = {
  nav_title: 'SMS Verification Code',
  title: 'Enter the 6-digit code from your SMS',
  desc: 'SMS has been sent to +{{countryCode}} {{phone}}.',
  code_expires_in: 'Expires In {{seconds}} seconds',
  resend_sms: 'Resend SMS',
  sms_resent: 'SMS has been resent',
};

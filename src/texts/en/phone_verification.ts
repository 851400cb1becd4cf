/**
 * Words entering a phone number and replacing an old one. The two notices of a 24-hour suspension
 * have different triggers, a number change and a change to two-factor authentication, and the
 * duration is written into both, so a new duration means editing each.
 */
export const phone_verification = {
  nav_title: 'Phone Verification',
  title: 'Enter your phone number',
  receive_verification_code: 'Receive Verification Code',
  change_phone: 'Change phone number',
  change_phone_warning:
    'ID resubmission is required upon number change for buy/sell capabilities. Send function will be suspended for 24 hours.',
  new_phone_title: 'Enter your new phone number',
  old_phone_title: 'Enter your old phone number',
  old_phone_not_matched: 'The account information you provided is incorrect.',
  new_phone_same_as_old_phone: 'The phone number you provided is the same as current one.',
  suspended_reminder:
    'Withdrawal functions will be suspended for 24 hours after Two-Factor Authentication set up/modify.',
};

export const email_confirmation = {
  nav_title: 'Email Verification',
  title_pending: 'Email Verification in Process...',
  title_failure: 'Email Verification Failed',
  title_success: 'Account Activated',
  desc_failure:
    'Something went wrong. Please check you are clicking the activation link in the latest verification email. If you already activated your account, please sign in directly.',
  desc_success:
    'You are almost there. Finish phone verification to enjoy your Kestrova Wallet anytime anywhere.',
  verify_phone_number: 'Verify Phone Number',
};

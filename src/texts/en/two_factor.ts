/**
 * Words the 2-step code prompt; 30 as `seconds` reads “within 30s”.
 */
export const two_factor = {
  nav_title: '2-Step Verification',
  title: 'Enter the 6-digit code from your Authentication App',
  sms_countdown: 'Enter the code within {{seconds}}s',
};

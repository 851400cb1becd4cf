/**
 * Words unlocking an account by an emailed link, from sending to success.
 */
export const unlock = {
  unlock_account: 'Unlock Account',
  send_unlock_link: 'Send Unlock Link',
  email_sent: 'Email Sent',
  title_pending: 'Unlock in Process...',
  title_success: 'Unlock Success. Go back to App or Web to sign in again.',
};

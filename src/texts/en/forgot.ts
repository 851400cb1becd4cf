export const forgot = {
  reset_password: 'Reset Password',
  email_sent: 'Email Sent',
  reset_password_success: 'Reset Password Success',
};

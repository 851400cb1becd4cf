export const auth = {
  subtitle: 'Sign in to your Kestrova account',
  type_guest: 'Guest',
  type_coin_1: 'Lv1',
  type_coin_2: 'Lv2',
  type_fiat: 'Lv3',
  email_verification_warning: 'Must verify email',
  update_account_setting: 'Update Account Setting',
  resend_sms: 'Resend SMS',
};

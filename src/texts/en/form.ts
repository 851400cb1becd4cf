export const form = {
  phone_number: 'Phone Number',
  email: 'E-Mail Address',
  password: 'Password',
  show_password: 'Show Password',
  password_manager: 'Password Manager',
  password_confirmation: 'Confirm Password',
  use_phone_login: 'Sign in with phone number',
  use_email_login: 'Sign in with email',
  bank_code: 'Bank Code',
  bank_branch_code: 'Branch Code',
  account_name: 'Account Name',
  account_number: 'Account Number',
  swift_code: 'SWIFT Code',
  bank_transfer_fee: 'Bank Transfer Fee',
  agree_terms_and_policies:
    'I certify that I am 18 years of age or older, that I am not a resident or citizen of, or located in, any area under sanctions of Japan, the United States, the EEA or any other country, and that I agree to the <0>{{termOfUse}}</0> and <1>{{privacyPolicy}}</1>.',
  term_of_use: 'Terms-Of-Use',
  term_and_condition: 'terms and conditions',
  privacy_policy: 'Privacy Policy',
  agreement_alert:
    '⚠ You may not sign up or use any services if you are located in, or a citizen or resident of any state, country, territory or other jurisdiction where your use of the services would be illegal or otherwise violate any applicable law.',
  email_or_currency_address: 'Kestrova email or {{currency}} address',
  xlm_memo: 'XLM memo',
  add_a_note: 'Add a note (Optional)',
  contact_name: 'Name',
  reCaptcha: {
    terms_and_policies:
      'This site is protected by reCAPTCHA and the Google <0>{{privacyPolicy}}</0> and <1>{{termOfService}}</1> apply.',
    privacy_policy: 'Privacy Policy',
    term_of_service: 'Terms of Service',
  },
};

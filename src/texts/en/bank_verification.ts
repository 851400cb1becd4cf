export const bank_verification = {
  title: 'Bank Account',
  bank_name: 'Bank Name',
  bank_branch_name: 'Bank Branch Name',
  bank_account_number: 'Bank Account Number',
  bank_account_name: 'Bank Account Name',
  warning:
    'You must submit the bank account under the same name of your Kestrova account to enable bank transfer. If not, please contact our customer service at <0>{{phone}}</0> or <1>{{email}}</1>.',
  bind_bank_account: 'Bind your Bank Account',
  update_bank_account: 'Change your Bank Account',
  update_bank_account_warning:
    'Your trading and TWD withdrawal function will be temporarily suspended during re-verification.',
  update_usd_bank_account: 'Change your Bank Account',
  update_usd_bank_account_warning:
    'Your USD trading and withdrawal function will be temporarily suspended during re-verification.',
  select_bank_name: 'Select a Bank',
  select_bank_branch_name: 'Select a Bank Branch',
  search_bank: 'Search Bank',
  search_branch: 'Search Bank Branch',
  setup_2fa_warning: 'Please setup your authentication method first',
};

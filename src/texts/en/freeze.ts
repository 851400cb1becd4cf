export const freeze = {
  freeze_account: 'Freeze Account',
  freeze_success: 'Your account has been frozen.',
  freeze_failure: 'Cannot freeze.',
  note: 'Are you sure you want to freeze your account? Once your account is frozen, login and trading for your account will be disabled. Please contact customer service to reactive your account.',
};

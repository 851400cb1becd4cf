export const deletion = {
  desc1:
    'To ensure the safety of your account and protect your assets, account deletion will be reviewed by Kestrova carefully. If you confirm to delete your account, the platform will send the application form to you within one business day. Please check your mailbox and reply to the relevant application documents.',
  desc2: 'To initiate the account deletion request, please proceed.',
  note: 'ⓘ Note: account deletion can’t be undone.',
  delete_account_alert_desc:
    'If you confirm the deletion, the platform will send the application form to you within one business day. Please reply to the application document.',
};

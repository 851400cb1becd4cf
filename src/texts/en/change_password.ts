export const change_password = {
  old_password_caption: 'Old Password',
  old_password_placeholder: 'Enter old password',
  new_password_caption: 'New Password',
  new_password_placeholder: 'Enter password',
  new_password_confirmation_caption: 'Confirm Password',
  new_password_confirmation_placeholder: 'Re-enter password',
  success: 'Your password has been changed successfully.',
  note: 'Your password must be at least 8 characters, and include one upper case letter, one lower case letter and one digit.',
};

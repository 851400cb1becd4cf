/**
 * Words erasing the app's content and settings, with its confirmation question.
 */
export const settings = {
  erase: 'Erase',
  erase_data: 'Erase Content and Settings',
  erase_data_confirmation: 'Confirm erasing all content and settings of Kestrova app?',
};

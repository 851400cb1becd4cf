/**
 * Announces revised terms; `$t(tou:tou)` pulls in the text of that key, so renaming it breaks the
 * reference, which the tests check.
 */
export const tou = {
  tou: 'Terms of Use',
  privacy_policy: 'Privacy Policy',
  tou_update: 'We’re updating our Terms',
  tou_update_description:
    'We have revised the Terms of Use and/or Privacy Policy of Kestrova. By pressing “Agree”, you accept the revised documents. If you continue to use our service, you are bound by them.\n\n<0>$t(tou:tou)</0>\n<1>$t(tou:privacy_policy)</1>',
};

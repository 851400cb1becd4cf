export const kyc_security_reminder = {
  title: 'Refuse to be a nominee or fraud accomplice, uphold the three “No” principles!',
  hint1: '<0>Don’t</0> lend out your identity information easily',
  hint2: '<0>Don’t</0> rashly trust others',
  hint3: '<0>Don’t</0> involve in suspicious transactions',
  description:
    'Please uphold the three “No” principles and refuse to become a nominee.\n\nRead the following statements and tick the boxes to continue:',
  check_description1: 'I understand that apart from myself, nobody else should operate my account.',
  check_description2:
    'I understand that handing over my account, or operating it at the direction of others, may aid organized crime, and that I will be held legally liable for it.',
  check_description3:
    'I have read the above and tick the boxes to confirm that I accept full legal responsibility for any use of my account.',
};

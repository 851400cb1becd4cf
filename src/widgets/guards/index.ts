export { handleBankPrerequisite, openBankAccount } from './handleBankPrerequisite';
export { handleEditPhone, openPhoneVerification } from './handleEditPhone';
export {
  checkAccountLevel,
  goToMemberTypeScreen,
  handleKYC,
  openEmailVerificationModal,
} from './memberLevel';
export type { GuardName } from './guards';
export { openSignIn } from './signInAndReturn';
export { askForSecondFactor } from './secondFactor';
export { STAGE } from './stage';
export { usePrerequisites } from './usePrerequisites';

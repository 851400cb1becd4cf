export { handleEditPhone } from './handleEditPhone';
export {
  checkAccountLevel,
  goToMemberTypeScreen,
  handleKYC,
  openEmailVerificationModal,
} from './memberLevel';
export type { GuardName } from './guards';
export { openSignIn } from './signInAndReturn';
export { STAGE } from './stage';
export { usePrerequisites } from './usePrerequisites';

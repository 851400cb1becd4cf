export { ApiAuthPermissionRequestScreen, ApiAuthScreen } from './apiAuthScreens';
export { AuthAppsScreen } from './AuthAppsScreen';
export { PartnerContactScreen, PartnerWithdrawalScreen } from './partnerScreens';

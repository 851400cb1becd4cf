export { CountrySelectionScreen } from './CountrySelectionScreen';
export { IDVerificationScreen } from './IDVerificationScreen';
export { CorporateProfileScreen, UserProfileScreen } from './UserProfileScreen';

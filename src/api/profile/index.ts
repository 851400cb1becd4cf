export { getBankPrerequisites, getPendingBuyOrder, getUser } from './checks';
export { isEmployee, maskedEmail } from './email';
export { useAvailableFeaturesOrEmployee, useOffersLineBank } from './features';
export { KYC_FILE_TYPE, type KycFileType } from './kycFiles';
export { maskedPhone, trimmedPhoneNumber } from './phone';
export * from './unionBank';
export type { User, UserProfileData } from './userProfile';
export { useProfile, useUserProfilesCache } from './useUserProfiles';
export { BANK_ACCOUNT_STATUS, KYC_STATE, VERIFY_STATUS, type VerifyStatus } from './verification';

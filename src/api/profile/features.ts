import { useQuery } from '@apollo/client/react';
import { AvailableFeaturesQuery } from './operations';
import { isEmployee } from './email';
import { useUserProfilesCache } from './useUserProfiles';

/** Whether a feature flag is on; employees see every feature. */
export function useAvailableFeaturesOrEmployee(feature: string) {
  const { email } = useUserProfilesCache().data.user;
  const { data } = useQuery(AvailableFeaturesQuery);
  const status = data?.availableFeatures?.status?.find((entry) => entry.feature === feature);
  return status?.value === true || isEmployee(email);
}

/** Whether the member may pay from an account at LINE Bank. Companies never may. */
export function useOffersLineBank() {
  const { isCorporate } = useUserProfilesCache().data.user;
  return useAvailableFeaturesOrEmployee('line_bank_ui') && !isCorporate;
}

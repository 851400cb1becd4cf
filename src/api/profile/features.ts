import { useQuery } from '@apollo/client/react';
import { AvailableFeaturesQuery } from './documents';
import { isEmployee } from './email';
import { useUserProfilesCache } from './useUserProfiles';

/** Whether the server has a part of the app switched on; staff see every part. */
export function useAvailableFeaturesOrEmployee(feature: string) {
  const { email } = useUserProfilesCache().data.user;
  const { data } = useQuery(AvailableFeaturesQuery);
  const status = data?.availableFeatures?.status?.find((entry) => entry.feature === feature);
  return status?.value === true || isEmployee(email);
}

/** Whether the member may have an account at LINE Bank bound, to pay from it. Companies never do. */
export function useOffersLineBank() {
  const { isCorporate } = useUserProfilesCache().data.user;
  return useAvailableFeaturesOrEmployee('line_bank_ui') && !isCorporate;
}

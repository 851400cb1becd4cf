import { useQuery } from '@apollo/client/react';
import { AvailableFeaturesQuery } from './documents';
import { isEmployee } from './email';
import { useUserProfilesCache } from './useUserProfiles';

/** Whether the server has a part of the app switched on; staff see every part. */
export function useAvailableFeaturesOrEmployee(feature: string) {
  const { email } = useUserProfilesCache().data.user;
  const { data } = useQuery(AvailableFeaturesQuery, { fetchPolicy: 'cache-only' });
  const status = data?.availableFeatures?.status?.find((entry) => entry.feature === feature);
  return status?.value === true || isEmployee(email);
}

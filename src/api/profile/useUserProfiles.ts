import { useQuery } from '@apollo/client/react';
import { useAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './documents';
import { processData } from './userProfile';

/** The signed-in member as the app knows them; asks nobody. */
export function useUserProfilesCache() {
  const { isAuth, isActivated } = useAuth();
  const { data } = useQuery(SIMPLE_USER_QUERY, { fetchPolicy: 'cache-only' });
  const simpleUser = isAuth ? data?.me?.simpleUser : undefined;
  return { data: processData(simpleUser, isActivated), loading: !simpleUser };
}

/** The same, asked for anew when the caller opens; `loading` lasts until that answer. */
export function useUserProfiles() {
  const { isAuth } = useAuth();
  const { data } = useUserProfilesCache();
  const { loading, refetch } = useQuery(SIMPLE_USER_QUERY, {
    skip: !isAuth,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: false,
  });
  return {
    data,
    loading,
    refetch: () => {
      if (isAuth) void refetch();
    },
  };
}

import { NetworkStatus } from '@apollo/client';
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
  const { data, loading: isUnknown } = useUserProfilesCache();
  const {
    data: answer,
    loading,
    refetch,
  } = useQuery(SIMPLE_USER_QUERY, {
    skip: !isAuth,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: false,
  });
  return {
    data,
    // The cache tells its readers of an answer a moment after it came.
    loading: loading || (isAuth && isUnknown && Boolean(answer?.me?.simpleUser)),
    refetch: () => {
      if (isAuth) void refetch();
    },
  };
}

/**
 * The profile for screens that make no sense without it, in the form that `Loaded` takes. The server is asked when
 * nothing is known or, with `isAnew`, whenever the caller opens.
 */
export function useProfile({ isAnew = false } = {}) {
  const { isAuth } = useAuth();
  const { data, loading: isUnknown } = useUserProfilesCache();
  const { networkStatus, loading, error, refetch } = useQuery(SIMPLE_USER_QUERY, {
    skip: !isAuth,
    fetchPolicy: isAnew ? 'network-only' : 'cache-first',
  });
  const isOpening = isAnew && networkStatus === NetworkStatus.loading;
  return {
    data: isUnknown || isOpening ? undefined : data,
    // A visitor is about to be led away.
    loading: loading || !isAuth,
    error,
    refetch,
  };
}

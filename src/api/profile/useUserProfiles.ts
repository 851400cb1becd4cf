import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import { cache } from '../client/cache';
import { useAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './documents';
import { errorFor, readMember, type Needs, type ProfileOptions } from './member';
import { processData } from './userProfile';

/** A query that only reads the cache would hear of an answer later than whoever asked for it. */
const subscribe = (listener: () => void) =>
  cache.watch({ query: SIMPLE_USER_QUERY, optimistic: false, callback: listener });

/** The signed-in member as the app knows them; asks nobody. */
export function useUserProfilesCache(needs: Needs = []) {
  const { isAuth, isActivated } = useAuth();
  const member = useSyncExternalStore(subscribe, () => readMember(needs));
  const simpleUser = isAuth ? member : undefined;
  return { data: processData(simpleUser, isActivated), loading: !simpleUser };
}

/**
 * The same from the server, in the form that `Loaded` takes. It is asked when nothing is known or, with `isAnew`,
 * whenever the caller opens.
 */
export function useProfile({ isAnew = false, needs = [] }: ProfileOptions = {}) {
  const { isAuth } = useAuth();
  const { data, loading: isUnknown } = useUserProfilesCache(needs);
  const { networkStatus, loading, error, refetch } = useQuery(SIMPLE_USER_QUERY, {
    skip: !isAuth,
    fetchPolicy: isAnew ? 'network-only' : 'cache-first',
  });
  const isOpening = isAnew && networkStatus === NetworkStatus.loading;
  return {
    data: isUnknown || isOpening ? undefined : data,
    // A visitor is about to be led away.
    loading: loading || !isAuth,
    error: errorFor(needs, error),
    refetch,
  };
}

import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import { cache } from '../client/cache';
import { useAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './operations';
import { errorFor, readMember, type Part } from './member';
import { hasParts, processData, type ProfileOptions, type UserProfileData } from './userProfile';

/** `useQuery` with `cache-only` would get an answer later than the query that fetched it. */
const subscribe = (listener: () => void) =>
  cache.watch({ query: SIMPLE_USER_QUERY, optimistic: false, callback: listener });

/** The signed-in member from the cache; never sends a request. */
export function useUserProfilesCache() {
  const { isAuth, isActivated } = useAuth();
  const member = useSyncExternalStore(subscribe, readMember);
  const simpleUser = isAuth ? member : null;
  return { data: processData(simpleUser, isActivated), loading: !simpleUser };
}

/**
 * The same in the form that `Loaded` takes. It is fetched when it isn't in the cache or, with `skipCache`, whenever the
 * caller opens.
 */
export function useProfile<const Needed extends Part = never>({
  skipCache = false,
  needs = [],
}: ProfileOptions<Needed> = {}) {
  const { isAuth } = useAuth();
  const { data, loading: isUnknown } = useUserProfilesCache();
  const { networkStatus, loading, error, refetch } = useQuery(SIMPLE_USER_QUERY, {
    skip: !isAuth,
    fetchPolicy: skipCache ? 'network-only' : 'cache-first',
  });
  const isOpening = skipCache && networkStatus === NetworkStatus.loading;
  return {
    data: isUnknown || isOpening || !hasParts(data, needs) ? undefined : data,
    // Visitors are about to be redirected.
    loading: loading || !isAuth,
    error: errorFor(needs, error),
    refetch,
  };
}

/** What a screen that has asked for the member hands to its parts. */
export type Profile = { data: UserProfileData | undefined; loading: boolean };

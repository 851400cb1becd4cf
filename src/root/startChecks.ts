import { useAppState } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { graphQLClient } from '@/api/client/client';
import { AvailableFeaturesQuery, SIMPLE_USER_QUERY } from '@/api/profile/operations';
import { getAccessToken, getIsAuth, storeAuth, useAuth } from '@/api/records/session';
import { openTermsOfUse } from './prompts';
import { getHasShownNotificationPurpose, updatePushNotifications } from '@/device/push';
import { checkMinimumVersion } from '@/device/updates/checkMinimumVersion';

const fetchProfile = () =>
  graphQLClient.query({ query: SIMPLE_USER_QUERY, fetchPolicy: 'network-only' });

/** Asks who is signed in; the answer counts only while the same token is in place. */
async function updateProfile(accessToken: string) {
  const { data } = await fetchProfile();
  const user = data?.me?.simpleUser;
  if (user?.isActivated === undefined || getAccessToken() !== accessToken) return;
  storeAuth({ isActivated: user.isActivated });
  if (user.isLatestTOUAgreed === false) await openTermsOfUse();
}

/** None of these is worth a word to the user when it fails; the next start or return tries again. */
const quietly = (check: Promise<unknown>) => {
  check.catch(() => {});
};

/** Keeps what the server says of the app and of its member up to date, from the start on. */
export function useStartChecks() {
  const { accessToken } = useAuth();

  useAppState({
    onForeground: () => {
      if (getHasShownNotificationPurpose()) void updatePushNotifications();
    },
  });

  useAppState({
    skipFirstForeground: true,
    onForeground: () => {
      quietly(checkMinimumVersion(true));
      if (getIsAuth()) quietly(fetchProfile());
    },
  });

  useEffect(() => quietly(checkMinimumVersion(false)), []);

  useEffect(() => {
    if (accessToken) quietly(updateProfile(accessToken));
    quietly(graphQLClient.query({ query: AvailableFeaturesQuery, fetchPolicy: 'network-only' }));
  }, [accessToken]);
}

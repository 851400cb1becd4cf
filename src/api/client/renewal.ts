import type { ApolloClient } from '@apollo/client';
import { showSnackBar } from 'kestrova-native-ui';
import { storage } from '@/services/storage';
import { graphql } from '../graphql';
import { followOtherTabs } from '../records/persistence';
import { getRecord } from '../records/records';
import { forceLogout, getAccessToken, getAuth, storeAuth } from '../records/session';
import { apiErrors, ErrorCode } from './errors';

const RENEW_TOKEN = graphql(`
  mutation renewToken($authInput: AuthInput!) {
    renewToken(authInput: $authInput) {
      accessToken
      refreshToken
    }
  }
`);

/** Whether the token is still in place. The user or another tab may have replaced it, or signed out, in the meantime. */
async function isCurrent(accessToken: string) {
  await followOtherTabs();
  return getAccessToken() === accessToken;
}

/** Gives the server's reason when it refuses. */
async function renew(client: ApolloClient) {
  const { accessToken, refreshToken } = getAuth();
  const { data, error } = await client.mutate({
    mutation: RENEW_TOKEN,
    variables: { authInput: { accessToken, refreshToken } },
    context: { endpoint: 'auth', isRenewal: true },
  });
  const pair = data?.renewToken;
  if (pair?.accessToken && pair.refreshToken && (await isCurrent(accessToken))) storeAuth(pair);
  return apiErrors(error).find(({ code }) => code === ErrorCode.INVALID_GRANT)?.message;
}

/** Renews the refused token, or ends the session that it belongs to. */
async function replace(client: ApolloClient, accessToken: string, isExpired: boolean) {
  if (!(await isCurrent(accessToken))) return;
  const mayRenew = isExpired && !getRecord('preference').autoLogout;
  const refusal = mayRenew ? await renew(client) : undefined;
  if (!(await isCurrent(accessToken))) return;
  if (refusal) showSnackBar(refusal, { status: 'error' });
  forceLogout();
}

/** The one replacement under way: everything that fails for its token meanwhile waits for it. */
let replacement: Promise<void> | undefined;

/**
 * The token to repeat a refused request with, or none when the session is over. The request may have left with a
 * token that has been replaced since.
 */
export async function freshToken(client: ApolloClient, sent: string, isExpired: boolean) {
  if (!replacement && getAccessToken() === sent) {
    replacement = storage
      .alone(() => replace(client, sent, isExpired))
      .finally(() => {
        replacement = undefined;
      });
  }
  await replacement;
  return getAccessToken();
}

import type { ApolloClient } from '@apollo/client';
import { showSnackBar } from 'kestrova-native-ui';
import { graphql } from '../graphql';
import { readSavedAuth } from '../records/persistence';
import { getRecord, updateRecord } from '../records/records';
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

/** The one renewal under way: everything that fails for an expired token meanwhile waits for it. */
let renewal: Promise<string> | undefined;

async function renew(client: ApolloClient): Promise<string> {
  const { accessToken, refreshToken } = getAuth();
  const { data, error } = await client.mutate({
    mutation: RENEW_TOKEN,
    variables: { authInput: { accessToken, refreshToken } },
    context: { endpoint: 'auth', isRenewal: true },
  });
  // Whoever signed out or in as somebody else in the meantime keeps what they chose.
  if (getAccessToken() !== accessToken) return getAccessToken();
  const pair = data?.renewToken;
  if (pair?.accessToken && pair.refreshToken) {
    storeAuth({ accessToken: pair.accessToken, refreshToken: pair.refreshToken });
    return pair.accessToken;
  }
  const refusal = apiErrors(error).find(({ code }) => code === ErrorCode.INVALID_GRANT);
  if (refusal) showSnackBar(refusal.message, { status: 'error' });
  forceLogout();
  return '';
}

/** Another tab may have renewed or changed the session already. */
async function takeOverSavedSession(sent: string) {
  const saved = await readSavedAuth();
  if (!saved?.accessToken || saved.accessToken === sent) return '';
  updateRecord('auth', saved);
  return saved.accessToken;
}

/**
 * The token to repeat a refused request with, or none when the session is over. The request may have left with a
 * token that has been replaced since.
 */
export async function freshToken(
  client: ApolloClient,
  sent: string,
  isExpired: boolean,
): Promise<string> {
  if (renewal) return renewal;
  if (getAccessToken() !== sent) return getAccessToken();
  const saved = await takeOverSavedSession(sent);
  if (saved) return saved;
  if (isExpired && !getRecord('preference').autoLogout) {
    renewal ??= renew(client).finally(() => {
      renewal = undefined;
    });
    return renewal;
  }
  forceLogout();
  return '';
}

import type { ApolloClient } from '@apollo/client';
import { showSnackBar } from 'kestrova-native-ui';
import { Platform } from 'react-native';
import { graphql } from '../graphql';
import { followOtherTabs } from '../records/persistence';
import { getRecord } from '../records/records';
import { forceLogout, getAccessToken, getAuth, storeAuth } from '../records/session';
import { apiErrors, ErrorCode, isUnknown } from './errors';

const RENEW_TOKEN = graphql(`
  mutation renewToken($authInput: AuthInput!) {
    renewToken(authInput: $authInput) {
      accessToken
      refreshToken
    }
  }
`);

/** The last token that was replaced, and what took its place. */
let renewed = { from: '', to: '' };

/**
 * Puts a new token in place of the expired one; answers whether the session goes on. It outlives a lost answer and a
 * failure inside the server, which say nothing about the member.
 */
async function renew(client: ApolloClient) {
  const { accessToken, refreshToken } = getAuth();
  const { data, error } = await client.mutate({
    mutation: RENEW_TOKEN,
    variables: { authInput: { accessToken, refreshToken } },
    context: { endpoint: 'auth', isRenewal: true },
  });
  const pair = data?.renewToken;
  if (pair?.accessToken) renewed = { from: accessToken, to: pair.accessToken };
  if (getAccessToken() !== accessToken) return true;
  if (pair?.accessToken && pair.refreshToken) storeAuth(pair);
  const refusal = apiErrors(error).find(({ code }) => code === ErrorCode.INVALID_GRANT);
  if (refusal) {
    showSnackBar(refusal.message, { status: 'error' });
    return false;
  }
  return !error || isUnknown(error);
}

/** Renews the refused token, or ends the session that it belongs to. Only phones renew. */
async function replace(client: ApolloClient, accessToken: string, isExpired: boolean) {
  await followOtherTabs();
  if (getAccessToken() !== accessToken) return;
  const mayRenew = isExpired && Platform.OS !== 'web' && !getRecord('preference').autoLogout;
  if (!(mayRenew && (await renew(client)))) forceLogout();
}

/** The one replacement under way: everything that fails for its token meanwhile waits for it. */
let replacement: Promise<void> | undefined;

/**
 * The token to repeat a refused request with, or none when the session is over. The request may have left with a
 * token that has been replaced since.
 */
export async function freshToken(client: ApolloClient, sent: string, isExpired: boolean) {
  if (!replacement && getAccessToken() === sent) {
    replacement = replace(client, sent, isExpired).finally(() => {
      replacement = undefined;
    });
  }
  await replacement;
  return getAccessToken();
}

/** What the server knows a session by once its renewal has ended, which its member may have left in the middle. */
export async function latestToken(token: string) {
  await replacement;
  return token === renewed.from ? renewed.to : token;
}

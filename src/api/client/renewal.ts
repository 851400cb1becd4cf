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

/** The last token that was renewed, and the one that replaced it. */
let renewed = { from: '', to: '' };

/**
 * Renews the expired token; returns whether the session goes on. Only a refusal ends it: a lost answer or an internal
 * error says nothing about the member.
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

/** Deduplicates renewals: whatever is refused meanwhile waits for this one. */
let replacement: Promise<void> | undefined;

/**
 * The token to retry a refused request with; empty when the session is over. The one that was `sent` may have been
 * replaced since.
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

/** The token that replaced this one, if a renewal was under way when its member signed out. */
export async function latestToken(token: string) {
  await replacement;
  return token === renewed.from ? renewed.to : token;
}

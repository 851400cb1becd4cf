import { ApolloLink, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { PersistedQueryLink } from '@apollo/client/link/persisted-queries';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { tap } from 'rxjs';
import { GRAPHQL_URI } from '@/services/addresses';
import { CLIENT_ID, CLIENT_SECRET } from '@/services/credentials';
import { currentLanguage } from '@/services/i18n';
import { getAccessToken } from '../records/session';
import { base64DeviceInfo, installationId, userAgent } from './device';

/** Queries travel as the hash of their document, which the server learns once. */
export const persistedQueries = new PersistedQueryLink({
  sha256: (text: string) => bytesToHex(sha256(utf8ToBytes(text))),
  useGETForHashedQueries: true,
});

/** Tells names and times, never what was sent or answered. */
export const operationLog = new ApolloLink((operation, forward) => {
  const start = Date.now();
  return forward(operation).pipe(
    tap((result) =>
      console.debug(
        `[graphql] ${operation.operationName} ${Date.now() - start} ms${result.errors ? ' with errors' : ''}`,
      ),
    ),
  );
});

let deviceId: Promise<string | null> | undefined;

/** Read anew for every request, so that a repeated one carries the renewed token. */
export const headers = new SetContextLink(async () => {
  const accessToken = getAccessToken();
  return {
    accessToken,
    headers: {
      Accept: 'application/json',
      'Accept-Language': currentLanguage(),
      'User-Agent': userAgent,
      'Device-ID': (await (deviceId ??= installationId().catch(() => null))) ?? '',
      'Device-Info': base64DeviceInfo,
      'Client-ID': CLIENT_ID,
      ...(CLIENT_SECRET && { 'Client-Secret': CLIENT_SECRET }),
      ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    },
  };
});

const PATHS: Record<string, string> = {
  auth: '/private/graphql/auth',
  onboard: '/private/graphql/onboard',
  'graphql-status': '/graphql-status',
};

export const transport = new HttpLink({
  uri: (operation) => GRAPHQL_URI + (PATHS[operation.getContext().endpoint] ?? '/graphql'),
  credentials: 'include',
});

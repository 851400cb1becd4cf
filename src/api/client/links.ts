import { ApolloLink, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { PersistedQueryLink } from '@apollo/client/link/persisted-queries';
import { RetryLink } from '@apollo/client/link/retry';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { OperationTypeNode } from 'graphql';
import { tap, timeout } from 'rxjs';
import { GRAPHQL_URI } from '@/services/addresses';
import { CLIENT_ID, CLIENT_SECRET } from '@/services/credentials';
import { currentLanguage } from '@/services/i18n';
import { getAccessToken, getSessionNumber } from '../records/session';
import { base64DeviceInfo, installationId, userAgent } from './device';
import { hasAnswered } from './errors';

/** Sends a hash in place of each query's text, which the server learns once. */
export const persistedQueries = new PersistedQueryLink({
  sha256: (text: string) => bytesToHex(sha256(utf8ToBytes(text))),
  useGETForHashedQueries: true,
});

/**
 * Queries are sent by GET, with their variables in the URL, which logs and proxies may keep. Those with a token among
 * them, or `hasSecret` in their context, are sent by POST.
 */
export const secretQueries = new ApolloLink((operation, forward) => {
  const { hasSecret, fetchOptions } = operation.getContext();
  const hasToken = Object.keys(operation.variables).some((name) => /token$/i.test(name));
  if (hasSecret || hasToken) {
    operation.setContext({ fetchOptions: { ...fetchOptions, method: 'POST' } });
  }
  return forward(operation);
});

/** Logs names and times, never what was sent or answered. */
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

const TIME_LIMIT = 30_000;

/** What takes longer by its nature, such as an upload, sets its own `timeout` in the context. */
export const timeLimit = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: operation.getContext().timeout ?? TIME_LIMIT })),
);

const TRIES = 3;
const RETRY_AFTER = 500;

/** Retries a query that got no answer. A mutation is never retried: it may be done already, and would be done twice. */
export const queryRetries = new RetryLink({
  attempts: (count, { operationType }, error) =>
    operationType === OperationTypeNode.QUERY && count < TRIES && !hasAnswered(error),
  delay: (count) => RETRY_AFTER * count,
});

let deviceId: Promise<string | null> | undefined;

/** Read for every attempt, so that a retry carries the renewed token. */
export const headers = new SetContextLink(async ({ tokenOf }, { variables }) => {
  const accessToken = tokenOf?.(variables) ?? getAccessToken();
  return {
    accessToken,
    session: getSessionNumber(),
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

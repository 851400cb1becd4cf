import { graphQLClient } from '../client/client';
import { graphql } from '../graphql';

const GET_TIMESTAMP = graphql(`
  query GetTimestamp {
    timestamp
  }
`);

/** How far the device's clock is ahead of the server's; unknown at first. */
let offset: number | undefined;
let last = 0;

/** A number that grows with every call and follows the server's clock, in milliseconds. */
export async function getNonce() {
  const answer = await graphQLClient
    .query({ query: GET_TIMESTAMP, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  const seconds = answer?.data?.timestamp;
  if (seconds) offset = Date.now() - Math.trunc(seconds) * 1000;
  // The device's own time may lie anywhere, so it must not push later nonces ahead of the server's clock.
  if (offset === undefined) return Date.now();
  last = Math.max(Date.now() - offset, last + 1);
  return last;
}

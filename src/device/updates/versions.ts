import { graphQLClient } from '@/api/client/client';
import { graphql } from '@/api/graphql';

export const AppMinimumVersionQuery = graphql(`
  query App_Minimum_Version {
    appVersion {
      minimum
    }
  }
`);

/** The oldest version that may still be used; empty when unknown. */
export async function getMinimumVersion(cacheOnly = false) {
  const { data } = await graphQLClient.query({
    query: AppMinimumVersionQuery,
    fetchPolicy: cacheOnly ? 'cache-only' : 'network-only',
  });
  return data?.appVersion?.minimum ?? '';
}

const numbers = (version: string) => version.split('.').map((part) => parseInt(part, 10));

/** Whether the other version is newer than the installed one. Only the places that the other one has count. */
export function isNewerVersion(installed: string | undefined, other: string) {
  if (!installed || !other) return false;
  const own = numbers(installed);
  const difference = numbers(other)
    .map((part, place) => part - (own[place] ?? NaN))
    .find((step) => step !== 0 && !Number.isNaN(step));
  return difference !== undefined && difference > 0;
}

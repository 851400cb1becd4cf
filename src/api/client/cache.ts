import { InMemoryCache } from '@apollo/client';

const merge = { merge: true };

/**
 * The server's answers. Queries that select different parts of one object complete each other. Where nothing names the
 * object, one part would replace the other, and their readers would ask for both again and again.
 */
export const cache = new InMemoryCache({
  possibleTypes: { Contact: ['CryptoContact', 'MemberContact'] },
  typePolicies: {
    Query: { fields: { me: merge, memberMetrics: merge, market: merge, ticker: merge } },
    Me: { fields: { asset: merge } },
    SimpleUser: {
      fields: {
        invoice: merge,
        kyc: merge,
        kycRejected: merge,
        dittoIsClear: merge,
        withdrawalBankAccount: merge,
        usdBankAccount: merge,
      },
    },
  },
});

/** The root fields that hold one member's data. */
export const MEMBER_FIELDS = [
  'me',
  'totpSeed',
  'getNotificationFlags',
  'market',
  'netAssetTrend',
  'memberMetrics',
  'availableFeatures',
];

/** Forgets what the server told for one member alone. */
export function clearCache() {
  for (const fieldName of MEMBER_FIELDS) {
    cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false });
  }
  cache.gc();
}

import { InMemoryCache } from '@apollo/client';

const merge = { merge: true };

/** The server's answers. Queries that select different parts of the member's data complete each other. */
export const cache = new InMemoryCache({
  possibleTypes: { Contact: ['CryptoContact', 'MemberContact'] },
  typePolicies: {
    Query: { fields: { me: merge, memberMetrics: merge } },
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

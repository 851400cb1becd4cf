import { InMemoryCache } from '@apollo/client';
import type { introspection } from '../schema.types';

const merge = { merge: true };

/**
 * The server's answers. Queries that select different parts of one object complete each other. Where nothing names the
 * object, one part would replace the other, and their readers would ask for both again and again.
 */
export const cache = new InMemoryCache({
  possibleTypes: { Contact: ['CryptoContact', 'MemberContact'] },
  typePolicies: {
    Query: {
      fields: {
        me: merge,
        memberMetrics: merge,
        market: merge,
        ticker: merge,
        withdrawalFees: merge,
      },
    },
    Me: {
      fields: {
        asset: merge,
        simpleUser: merge,
      },
    },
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

type QueryField = keyof introspection['types']['Query']['fields'];

/**
 * What the server tells everybody alike. One field too few here costs a request; one too many shows the next member on
 * this device what it told the last one.
 */
const PUBLIC_FIELDS = new Set<string>([
  'appVersion',
  'campaigns',
  'cryptoCurrencies',
  'ticker',
  'trendByQuote',
  'trendsByCurrenciesV2',
] satisfies QueryField[]);

/** Forgets what the server told for one member alone. Queries that are still open notice, and ask again. */
export function clearCache() {
  cache.modify({
    fields: (value, { fieldName, DELETE }) => (PUBLIC_FIELDS.has(fieldName) ? value : DELETE),
  });
  cache.gc();
}

import { InMemoryCache, type Cache } from '@apollo/client';
import type { introspection } from '../schema.types';

type Missing = string | { [name: string]: Missing };

/**
 * The names of what is missing, without the values that stand beside it. Those of a list's entries keep them: another
 * query may have put the list there with fewer fields, and its readers have to refetch whenever that happens.
 */
function namesOf(missing: Missing): Missing {
  if (typeof missing === 'string') return missing.split(' on object ')[0] ?? '';
  const parts = Object.entries(missing);
  return Object.fromEntries(
    parts.map(([name, part]) => [name, /^\d+$/.test(name) ? part : namesOf(part)]),
  );
}

/**
 * An answer that lacks a field has every page refetch that shows the same object. Apollo ends that once a page lacks the
 * same as before, but compares messages that quote all values of the object. While one of them moved, pages would make
 * each other refetch without end.
 */
class CalmCache extends InMemoryCache {
  override diff(options: Cache.DiffOptions): any {
    const diff = super.diff(options);
    if (diff.missing) {
      Object.assign(diff.missing, { missing: namesOf(diff.missing.missing as Missing) });
    }
    return diff;
  }
}

const merge = { merge: true };

/**
 * Queries that select different fields of one object complete each other. An object without an id has to be merged for
 * that: otherwise each query would overwrite the other's fields, and both would refetch again and again.
 */
export const cache: InMemoryCache = new CalmCache({
  possibleTypes: { Contact: ['CryptoContact', 'MemberContact'] },
  typePolicies: {
    Query: { fields: { me: merge, memberMetrics: merge, market: merge, ticker: merge } },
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
    Order: {
      fields: {
        baseAmount: merge,
        quoteAmount: merge,
        depositBankAccount: merge,
        barcodeInfo: merge,
      },
    },
  },
});

type QueryField = keyof introspection['types']['Query']['fields'];

/**
 * Fields that are the same for everybody. One too few here costs a request; one too many shows a member's data to the
 * next member on this device.
 */
const PUBLIC_FIELDS = new Set<string>([
  'appVersion',
  'campaigns',
  'cryptoCurrencies',
  'ticker',
  'trendByQuote',
  'trendsByCurrenciesV2',
] satisfies QueryField[]);

/** Removes whatever belongs to one member. Active queries notice, and refetch. */
export function clearCache() {
  cache.modify({
    fields: (value, { fieldName, DELETE }) => (PUBLIC_FIELDS.has(fieldName) ? value : DELETE),
  });
  cache.gc();
}

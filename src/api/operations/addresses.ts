import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';

/** Stands in place of an address while deposits on its network are stopped. */
export const SUSPENDED = 'suspended';

/** The member's deposit addresses of one coin, newest first. */
export const useAddresses = memberQuery(
  '_GetAddress',
  graphql(`
    query GetAddress($currency: CryptoCurrency) {
      me {
        asset(currency: $currency) {
          address
          addresses {
            address
            createdAt
            label
            currencyVersion
          }
        }
      }
    }
  `),
  (data) =>
    (data?.me?.asset?.addresses ?? []).toSorted(
      (one, other) => Number(other.createdAt) - Number(one.createdAt),
    ),
);

/** The address in a scanned text: wallets put the coin in front of it, and what to send behind. */
export const trimAddress = (scanned: string) =>
  scanned.replace(/^(?:bitcoin|litecoin):([^?]*).*/, '$1');

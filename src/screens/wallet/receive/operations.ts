import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';

/** Stands in place of an address while deposits on its network are stopped. */
export const SUSPENDED = 'suspended';

/** The member's current deposit address on each network of a coin. */
export const useNetworkAddresses = memberQuery(
  '_GetAddress',
  graphql(`
    query GetNetworkAddresses($currency: CryptoCurrency) {
      me {
        asset(currency: $currency) {
          currencyVersionAddresses {
            address
            version
            currencyVersion
            status
          }
        }
      }
    }
  `),
  ({ me }) => me?.asset?.currencyVersionAddresses ?? [],
  { latestOnly: true },
);

/** All that there have been, newest first. */
export const useAddresses = memberQuery(
  '_GetAddresses',
  graphql(`
    query GetAddresses($currency: CryptoCurrency) {
      me {
        asset(currency: $currency) {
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
    [...(data.me?.asset?.addresses ?? [])].sort(
      (one, other) => Number(other.createdAt) - Number(one.createdAt),
    ),
);

/** The member's address on each chain of NFTs, and whether anything moves there. */
export const useNftAddresses = memberQuery(
  '_nftAddresses',
  graphql(`
    query GetNftAddresses {
      nftAddresses {
        protocol
        address
      }
      nftNetworkSuspendedStatus {
        network
        depositSuspended
      }
    }
  `),
  ({ nftAddresses: addresses, nftNetworkSuspendedStatus: networks }) =>
    addresses ? { addresses, networks } : undefined,
  { latestOnly: true },
);

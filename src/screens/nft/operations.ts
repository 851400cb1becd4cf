import { useQuery } from '@apollo/client/react';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';

const GET_NFT_OWNERSHIP_QUERY = graphql(`
  query nftOwnership($sn: String!) {
    nftOwnership(sn: $sn) {
      id
      count
      locked
      hide
      updatedAt
      nft {
        id
        name
        tokenId
        imgUrl
        imgMimeType
        fileUrl
        mimeType
        description
        properties {
          value
          trait
        }
      }
      collection {
        id
        name
        description
        imgUrl
        imgMimeType
        network
        token
      }
    }
  }
`);

/** One NFT that the member holds. */
export const useNftOwnership = memberQuery(
  '_nftOwnership',
  GET_NFT_OWNERSHIP_QUERY,
  (data) => data.nftOwnership,
  { allowPartial: true },
);

export type NftOwnership = NonNullable<ReturnType<typeof useNftOwnership>['data']>;

const GET_NFT_NETWORK_SUSPENDED_STATUS_QUERY = graphql(`
  query nftNetworkSuspendedStatus {
    nftNetworkSuspendedStatus {
      network
      withdrawSuspended
      depositSuspended
    }
  }
`);

/**
 * Whether NFTs may leave or reach a chain, named by its `name`. A chain that the server tells nothing of counts as
 * stopped, and so does every one until it has answered.
 */
export function useIsStopped(chain: string, direction: 'withdrawSuspended' | 'depositSuspended') {
  const { data } = useQuery(GET_NFT_NETWORK_SUSPENDED_STATUS_QUERY, {
    fetchPolicy: 'cache-and-network',
  });
  const status = data?.nftNetworkSuspendedStatus?.find(
    ({ network }) => network === chain.toLowerCase(),
  );
  return status?.[direction] !== false;
}

import { graphql } from '@/api/graphql';
import { memberPages, type EntryOf } from '@/api/operations/memberPages';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';

export const ownedPages = memberPages(
  '_NftOwnerships',
  graphql(`
    query NftOwnerships(
      $network: String
      $collectionId: String
      $hasImg: Boolean
      $hide: Boolean
      $pageInput: PageInput
    ) {
      nftOwnerships(
        network: $network
        collectionId: $collectionId
        hasImg: $hasImg
        hide: $hide
        pageInput: $pageInput
      ) {
        id
        name
        tokenId
        imgUrl
        imgMimeType
      }
    }
  `),
  (data) => data.nftOwnerships,
);

export type OwnedNft = EntryOf<typeof ownedPages>;

/** The collections that the member has something of. */
export const useOwnedCollections = memberQuery(
  '_nftOwnershipsCollections',
  graphql(`
    query nftOwnershipsCollections {
      nftOwnershipsCollections {
        id
        count
        name
        network
        imgUrl
        imgMimeType
      }
    }
  `),
  (data) => data.nftOwnershipsCollections ?? [],
);

export const hideNftOwnership = mutation(
  '_hideNftOwnership',
  graphql(`
    mutation hideNftOwnership($sn: String!, $hide: Boolean!) {
      hideNftOwnership(sn: $sn, hide: $hide) {
        id
        hide
      }
    }
  `),
);

/** Has the server read a collection's texts and pictures anew. */
export const refreshNft = mutation(
  '_refreshNft',
  graphql(`
    mutation refreshNft($collectionId: String!) {
      refreshNft(collectionId: $collectionId)
    }
  `),
);

export const updateNftAvatar = mutation(
  '_updateNftAvatar',
  graphql(`
    mutation updateNftAvatar($ownershipId: String!) {
      updateNftAvatar(ownershipId: $ownershipId)
    }
  `),
);

export const removeNftAvatar = mutation(
  '_RemoveAvatar',
  graphql(`
    mutation RemoveAvatar {
      removeNftAvatar
    }
  `),
);

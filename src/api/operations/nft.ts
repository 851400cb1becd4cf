import { graphql } from '../graphql';
import { mutation } from './mutation';

/** Descriptions mark the end of a line by a backslash and an n. */
export const replaceBreakLineSymbols = (description: string | null | undefined) =>
  (description ?? '').replaceAll('\\n', '\n');

/** One NFT that the member holds. */
export const GET_NFT_OWNERSHIP_QUERY = graphql(`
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

/** The chains on which transfers are stopped. One that is missing from the answer counts as stopped. */
export const GET_NFT_NETWORK_SUSPENDED_STATUS_QUERY = graphql(`
  query nftNetworkSuspendedStatus {
    nftNetworkSuspendedStatus {
      network
      withdrawSuspended
      depositSuspended
    }
  }
`);

/** One item on sale. */
export const GET_NFT_MARKET_QUERY = graphql(`
  query nftMarket($marketId: ID!) {
    nftMarket(marketId: $marketId) {
      collection {
        id
        network
        name
        imgUrl
        imgMimeType
      }
      market {
        id
        currency
        name
        price
        perServiceFee
        imgUrl
        imgMimeType
        description
        fileUrl
        mimeType
        externalUrl
        purchaseLimit
        purchased
        supply
        maxSupply
        marketSource
        publicSaleStartAt
        publicSaleEndAt
      }
    }
  }
`);

export const sendNftWithdrawOTP = mutation(
  '_SendNftWithdrawOTP',
  graphql(`
    mutation SendNftWithdrawOTP($transactionInput: NftTransactionInput!) {
      sendNftWithdrawOTP(transactionInput: $transactionInput) {
        otpId
      }
    }
  `),
);

export const nftWithdraw = mutation(
  '_NftWithdraw',
  graphql(`
    mutation NftWithdraw($transactionInput: NftTransactionInput!, $otpInput: OTPInput!) {
      nftWithdraw(transactionInput: $transactionInput, otpInput: $otpInput) {
        id
      }
    }
  `),
);

export const sendNftMintOTP = mutation(
  '_SendNftMintOTP',
  graphql(`
    mutation SendNftMintOTP($nftMintInput: NftMintInput!) {
      sendNftMintOTP(nftMintInput: $nftMintInput) {
        otpId
      }
    }
  `),
);

export const nftMint = mutation(
  '_NftMint',
  graphql(`
    mutation NftMint($nftMintInput: NftMintInput!, $otpInput: OTPInput!) {
      nftMint(nftMintInput: $nftMintInput, otpInput: $otpInput) {
        id
      }
    }
  `),
  {
    refetch: [GET_NFT_MARKET_QUERY],
    refetchWith: ({ nftMintInput }) => ({ marketId: nftMintInput.marketId }),
  },
);

import { useQuery } from '@apollo/client/react';
import { hasFailed, ifKnown, type PartialResult } from '@/api/client/partialResultLink';
import { getProtocolObj } from '@/api/currency/protocols';
import { graphql, type ResultOf } from '@/api/graphql';
import { balanceIn } from '@/api/operations/balances';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { useLastAnswer } from '@/api/operations/useLastAnswer';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { openHistory } from '@/widgets/links/openHistory';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';
import { addressFor } from './rules';

const GET_HOME = graphql(`
  query NftMarketScreen_nftMarketHomeList {
    nftMarketHomeList {
      id
      name
      imgUrl
      imgMimeType
    }
  }
`);

/** The collections on sale. */
export function useHomeList() {
  const { data, ...query } = useQuery(GET_HOME, { fetchPolicy: 'network-only' });
  const list = data?.nftMarketHomeList;
  return { ...query, data: list === null ? [] : list };
}

const GET_COLLECTION = graphql(`
  query nftMarkets($collectionId: ID!) {
    nftMarkets(collectionId: $collectionId) {
      collection {
        id
        network
        token
        name
        description
        imgUrl
        imgMimeType
      }
      markets {
        id
        name
        price
        imgUrl
        imgMimeType
        supply
        maxSupply
        publicSaleStartAt
        publicSaleEndAt
      }
    }
  }
`);

/** One collection with all that is on sale of it. */
export function useMarketCollection(collectionId: string) {
  const query = useQuery(GET_COLLECTION, {
    variables: { collectionId },
    fetchPolicy: 'cache-and-network',
  });
  const { data, error } = useLastAnswer(collectionId, query, { allowPartial: true });
  return { ...query, error, data: data?.nftMarkets };
}

export type Offer = NonNullable<
  NonNullable<ResultOf<typeof GET_COLLECTION>['nftMarkets']>['markets']
>[number];

const ITEM = graphql(`
  fragment MarketItem on NftMarketListing @_unmask {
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
`);

export type MarketItem = NonNullable<PartialResult<ResultOf<typeof ITEM>>['market']>;

const GET_NFT_MARKET_QUERY = graphql(
  `
    query nftMarket($marketId: ID!) {
      nftMarket(marketId: $marketId) {
        ...MarketItem
      }
    }
  `,
  [ITEM],
);

/** One item on sale. */
export function useMarketItem(marketId: string) {
  const query = useQuery(GET_NFT_MARKET_QUERY, {
    variables: { marketId },
    fetchPolicy: 'cache-and-network',
  });
  const { data, error } = useLastAnswer(marketId, query, { allowPartial: true });
  const { market: item, collection } = data?.nftMarket ?? {};
  return { ...query, error, data: item && collection ? { item, collection } : undefined };
}

/** An item, what the member has to pay it with, in TWD, and where it can go. */
export const usePurchase = memberQuery(
  '_balance',
  graphql(
    `
      query balance($marketId: ID!) {
        nftMarket(marketId: $marketId) {
          ...MarketItem
        }
        me {
          fiatAsset(currency: TWD) {
            balance
          }
        }
        nftAddresses {
          protocol
          address
        }
      }
    `,
    [ITEM],
  ),
  ({ nftMarket, me, nftAddresses }) => {
    const item = ifKnown(nftMarket?.market, 'name', 'price', 'perServiceFee');
    const collection = nftMarket?.collection;
    const balance = balanceIn(me?.fiatAsset);
    const address = addressFor(nftAddresses ?? [], getProtocolObj(collection?.network).key);
    const isPlaceKnown =
      nftAddresses !== undefined && (!address || !hasFailed(address, 'protocol', 'address'));
    return item && collection && balance && isPlaceKnown
      ? { item, collection, balance, address: address?.address }
      : undefined;
  },
  { allowPartial: true, latestOnly: true },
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

const nftMint = mutation(
  '_NftMint',
  graphql(`
    mutation NftMint($nftMintInput: NftMintInput!, $otpInput: OTPInput!) {
      nftMint(nftMintInput: $nftMintInput, otpInput: $otpInput) {
        id
      }
    }
  `),
);

type Bought = {
  marketId: string;
  amount: string;
  /** By which it is known again in the history. */
  name: string | null;
};

export const useNftMint = sendOnce('nft', {
  send: ({ marketId, amount }: Bought, otpInput: OtpInput) =>
    nftMint('NftMarketBuyConfirmationScreen', { nftMintInput: { marketId, amount }, otpInput }),
  newest: graphql(`
    query NftMarketBuyConfirmationScreen_GetNewest {
      nftOrders(pageInput: { pageSize: "50", after: "0" }) {
        id
        type
        name
        amount
      }
    }
  `),
  entriesOf: (data) => data.nftOrders,
  isOurs: ({ type, name, amount }, bought) =>
    matches([type, 'BUY'], [name, bought.name], [amount, bought.amount]),
  openList: () => openHistory('HistoryOrder'),
});

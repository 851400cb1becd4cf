import { Amount } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
import type { NftOrder, NftTransaction } from '../documents';

/** What orders and transfers of NFTs have in common, under one name. */
export function describeNft(nft: NftOrder | NftTransaction) {
  const fee = (value: string | null, currency: string | null) =>
    new Amount(value ?? 'NaN', currency ?? '', MAXIMUM_PRECISION).toStringWithUnit();
  return 'tokenIds' in nft
    ? {
        order: nft,
        tokenId: nft.tokenIds?.join(', '),
        // The buyer of something that was sold isn't known.
        address: nft.type === 'BUY' ? nft.fromAddress : undefined,
        txid: nft.txids?.[0],
        fee: fee(nft.serviceFee, nft.serviceFeeCurrency),
      }
    : {
        tokenId: nft.tokenId,
        address: nft.type === 'deposit' ? nft.fromAddress : nft.toAddress,
        txid: nft.txid,
        fee: fee(nft.fee, 'QOX'),
      };
}

import { Amount, type MaybeText } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
import type { NftOrder, NftTransaction } from '../operations';

const feeText = (value: MaybeText, currency: MaybeText) =>
  new Amount(value ?? 'NaN', currency ?? '', MAXIMUM_PRECISION).toStringWithUnit();

export const describeOrder = (order: NftOrder) => ({
  ...order,
  order,
  tokenId: order.tokenIds?.join(', '),
  // The buyer of something that was sold isn't known.
  address: order.type === 'BUY' ? order.fromAddress : undefined,
  txid: order.txids?.[0],
  fee: feeText(order.serviceFee, order.serviceFeeCurrency),
});

export const describeTransfer = (transfer: NftTransaction) => ({
  ...transfer,
  order: undefined,
  address: transfer.type === 'deposit' ? transfer.fromAddress : transfer.toAddress,
  fee: feeText(transfer.fee, 'QOX'),
});

/** What orders and transfers of NFTs have in common, under one name. */
export type DescribedNft = ReturnType<typeof describeOrder | typeof describeTransfer>;

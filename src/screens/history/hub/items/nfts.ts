import { UNKNOWN } from 'kestrova-native-ui';
import type { Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { outcomeOf } from '@/widgets/history/outcomes';
import { minuteText } from '@/widgets/history/times';
import { nftKindOf, nftTotal } from '../../rules/nfts';
import { statusText } from '../../rules/status';
import type { NftOrder, NftTransaction } from '../operations';
import { shortAddress } from './shortAddress';

type Nft = Pick<NftOrder | NftTransaction, 'type' | 'name' | 'state' | 'createdAt'>;

function nftItem(t: Translate, nft: Nft, address: string | null | undefined): HistoryItemProps {
  const { type, name, state, createdAt } = nft;
  const kind = nftKindOf(type);
  const outcome = outcomeOf(state);
  const party = shortAddress(address) || t('unknown');
  return {
    side: kind?.side,
    // An NFT's side stands for itself, in every language.
    label: kind?.side,
    time: minuteText(createdAt),
    title: kind ? t(kind.title, { name: name ?? '' }) : '',
    status: statusText(t, state?.toUpperCase()),
    outcome,
    detail:
      kind &&
      (outcome === 'success' || !outcome) &&
      `${t(kind.isIncoming ? 'history:from' : 'history:to')} ${party}`,
    accessoryType: 'disclosureIndicator',
  };
}

/** The buyer of something that was sold isn't known. */
export const nftOrderItem = (t: Translate, order: NftOrder): HistoryItemProps => ({
  ...nftItem(t, order, order.type === 'BUY' ? order.fromAddress : undefined),
  amount: nftTotal(order).toStringWithUnit(),
});

export const nftTransactionItem = (t: Translate, transfer: NftTransaction): HistoryItemProps => ({
  ...nftItem(t, transfer, transfer.type === 'deposit' ? transfer.fromAddress : transfer.toAddress),
  amount: `#${transfer.tokenId ?? UNKNOWN}`,
});

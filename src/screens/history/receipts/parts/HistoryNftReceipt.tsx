import { formatDecimal, MComboRow, Separator } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
import { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { NumberRow, TimeRow } from '@/widgets/history/ReceiptRows';
import { TotalRow } from '@/widgets/orders/TotalRow';
import { nftKindOf, nftPrice, nftTotal } from '../../rules/nfts';
import type { DescribedNft } from '../rules/nfts';
import { statusTitle } from '../rules/statusTitle';

/** The receipt of an NFT that was bought or sold, or that came from or went to an outside address. */
export function HistoryNftReceipt({ nft }: { nft: DescribedNft }) {
  const t = useTranslate();
  const { name, state, createdAt, updatedAt, order, tokenId, address, txid, fee } = nft;
  const kind = nftKindOf(nft.type);
  const protocol = getProtocolObj(nft.network);
  return (
    <ReceiptCard>
      <ReceiptHead
        status={state}
        title={statusTitle(t, 'transaction_status_title', state?.toUpperCase())}
      />
      <AmountLine side={kind?.side} label={kind?.side} amount={name} />
      <Separator />
      {order && (
        <MComboRow
          label={t('nft_market:amount')}
          value={formatDecimal(order.amount ?? NaN, MAXIMUM_PRECISION)}
        />
      )}
      {!!tokenId && <MComboRow label={t('nft:token_id')} value={tokenId} />}
      {!!address && (
        <MComboRow
          label={t(kind?.isIncoming ? 'history:from' : 'history:to')}
          value={address}
          leftContainerStyle={{ width: '30%' }}
        />
      )}
      {!!protocol.name && (
        <MComboRow label={t('nft:protocol')} value={protocol.name.toUpperCase()} />
      )}
      <TimeRow label={t('nft:transaction_time')} time={createdAt} />
      <TimeRow label={t('nft:updated_time')} time={updatedAt} />
      {order && (
        <>
          <MComboRow
            label={t('nft_market:payment_method')}
            value={t('trade:payment_type_TWD_BALANCE')}
          />
          <MComboRow
            label={t('nft_market:list_price')}
            value={nftPrice(order).toStringWithUnit()}
          />
        </>
      )}
      <MComboRow label={t('nft:fee')} value={fee} />
      {!!txid && (
        <NumberRow
          label="transaction:transaction_id"
          number={txid}
          url={protocol.txExplorerUrl && protocol.txExplorerUrl + encodeURIComponent(txid)}
        />
      )}
      {order && <TotalRow total={nftTotal(order)} />}
    </ReceiptCard>
  );
}

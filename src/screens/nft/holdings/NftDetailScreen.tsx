import type { ScreenProps } from '@/services/routes';
import { getProtocolObj } from '@/api/currency/protocols';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { useNftOwnership } from '../operations';
import { MediaPage } from '../parts/MediaPage';
import { NftFacts } from './parts/NftFacts';
import { WithdrawBar } from './parts/WithdrawBar';

const NO_MEDIA = { imgUrl: null, imgMimeType: null, fileUrl: null, mimeType: null };

/** One of the member's NFTs. */
export function NftDetailScreen({ route }: ScreenProps<'NftDetailModal'>) {
  const ownership = useNftOwnership('NftDetailScreen', { sn: route.params.id });
  useOnReturn(() => void ownership.refetch());
  const page = (
    <Loaded query={ownership}>
      {(owned) => {
        const chain = getProtocolObj(owned.collection?.network);
        return (
          <MediaPage
            title={owned.nft?.name ?? ''}
            media={owned.nft ?? NO_MEDIA}
            onRefresh={ownership.refetch}
            foot={chain.coin && <WithdrawBar owned={owned} chain={chain} />}
          >
            <NftFacts owned={owned} chain={chain} />
          </MediaPage>
        );
      }}
    </Loaded>
  );
  return ownership.data ? page : <Screen>{page}</Screen>;
}

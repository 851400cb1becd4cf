import type { Flow } from '@/services/routes';
import { PlainPage } from '../common/PlainPage';
import { flow, type Rows } from '../stack';
import { search } from './common';

declare module '@/services/routes' {
  interface Screens {
    NftMarketTab: undefined;
    NftMarketModal: Flow<'NftMarketCollection' | 'NftMarketDetail' | 'NftMarketBuyConfirmation'>;
    NftMarketCollection: { collectionId: string };
    NftMarketDetail: { collectionId: string; marketId: string };
    NftMarketBuyConfirmation: { collectionId: string; marketId: string };
    ReceiveNftModal: undefined;
    ProtocolSelectionModal: undefined;
    CollectibleSelectionModal: undefined;
    NftDetailModal: { id: string };
    AudioPlayerModal: undefined;
    AvatarSelectionModal: undefined;
    WithdrawNftModal: Flow<
      'NftContact' | 'NftContactAdd' | 'NftContactAddTwoFactor' | 'Search' | 'WithdrawNftDetail'
    >;
    NftContact: undefined;
    NftContactAdd: undefined;
    NftContactAddTwoFactor: undefined;
    WithdrawNftDetail: undefined;
  }
}

/** The tab's one screen. */
export const NftMarketScreen = PlainPage;

const transfer = { guards: ['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend'] } as const;

type Modals =
  | 'NftMarketModal'
  | 'ReceiveNftModal'
  | 'ProtocolSelectionModal'
  | 'CollectibleSelectionModal'
  | 'NftDetailModal'
  | 'AudioPlayerModal'
  | 'AvatarSelectionModal'
  | 'WithdrawNftModal';

export const nft: Rows<Modals> = {
  NftMarketModal: flow<'NftMarketModal'>({
    NftMarketCollection: { path: 'nft_market/collections/:collectionId' },
    NftMarketDetail: { path: 'nft_market/collections/:collectionId/shop/:marketId' },
    NftMarketBuyConfirmation: {
      path: 'nft_market/collections/:collectionId/shop/:marketId/buy',
      ...transfer,
    },
  }),
  ReceiveNftModal: { path: 'asset/nft/receive', ...transfer },
  ProtocolSelectionModal: { path: 'asset/nft/protocol' },
  CollectibleSelectionModal: { path: 'asset/nft/collectible' },
  NftDetailModal: { path: 'asset/nft/:id' },
  AudioPlayerModal: { path: 'asset/nft/audio', options: { headerShown: false } },
  AvatarSelectionModal: { path: 'user/avatar', title: 'nft:select_photo' },
  WithdrawNftModal: flow<'WithdrawNftModal'>(
    {
      NftContact: { path: 'asset/nft/contacts', close: true, ...transfer },
      NftContactAdd: {
        path: 'asset/nft/contacts/add',
        guards: ['MustSignedIn', 'MustActivateAccount'],
      },
      NftContactAddTwoFactor: { path: 'asset/nft/contacts/twofactor' },
      Search: { ...search, path: 'asset/nft/contacts/search' },
      WithdrawNftDetail: { path: 'asset/nft/withdraw', title: 'asset:confirm_send', ...transfer },
    },
    'NftContact',
  ),
};

import type { Flow } from '@/services/routes';
import { members, verified } from '../access';
import { amount } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';
import { search } from './common';

type MarketItem = { collectionId: string; marketId: string };

/** An NFT on its way out, and the coin of its chain. */
type Sending = { ownershipId: string; coin: string };

/** A collection of the member's, as the picker hands it over. */
type Collection = Record<'name' | 'imgUrl' | 'imgMimeType', string | null> & { id: string };

declare module '@/services/routes' {
  interface Screens {
    NftMarketTab: undefined;
    NftMarketModal: Flow<'NftMarketCollection' | 'NftMarketDetail' | 'NftMarketBuyConfirmation'>;
    NftMarketCollection: { collectionId: string };
    NftMarketDetail: MarketItem;
    /** A number of pieces, as text. */
    NftMarketBuyConfirmation: MarketItem & { amount?: string };
    ReceiveNftModal: undefined;
    ProtocolSelectionModal: { onCompleted: (network: string) => void };
    CollectibleSelectionModal: { onCompleted: (collection: Collection) => void };
    NftDetailModal: { id: string };
    /** One medium alone; the cover stands for a model until that is there. */
    MediaFullScreenModal: { address: string; mimeType?: string | null; cover?: string | null };
    AudioPlayerModal: {
      fileUrl: string;
      imgUrl: string | null | undefined;
      imgMimeType?: string | null;
    };
    AvatarSelectionModal: undefined;
    WithdrawNftModal: Flow<
      'NftContact' | 'NftContactAdd' | 'NftContactAddTwoFactor' | 'Search' | 'WithdrawNftDetail'
    >;
    NftContact: Sending;
    NftContactAdd: Sending;
    NftContactAddTwoFactor: Sending & { name: string; address: string };
    WithdrawNftDetail: Sending & { contactId: string };
  }
}

const holdings = () => import('@/screens/nft/holdings');
const media = () => import('@/screens/nft/media');
const send = () => import('@/screens/nft/send');
export const shop = () => import('@/screens/nft/shop');

/** The tab's one screen. */
export const NftMarketScreen = page(shop, 'NftMarketScreen');

type Modals =
  | 'NftMarketModal'
  | 'ReceiveNftModal'
  | 'ProtocolSelectionModal'
  | 'CollectibleSelectionModal'
  | 'NftDetailModal'
  | 'MediaFullScreenModal'
  | 'AudioPlayerModal'
  | 'AvatarSelectionModal'
  | 'WithdrawNftModal';

export const nft: Rows<Modals> = {
  NftMarketModal: flow<'NftMarketModal'>({
    NftMarketCollection: {
      screen: page(shop, 'NftMarketCollectionScreen'),
      path: 'nft_market/collections/:collectionId',
    },
    NftMarketDetail: {
      screen: page(shop, 'NftMarketDetailScreen'),
      path: 'nft_market/collections/:collectionId/shop/:marketId',
    },
    NftMarketBuyConfirmation: {
      screen: page(shop, 'NftMarketBuyConfirmationScreen'),
      path: 'nft_market/collections/:collectionId/shop/:marketId/buy',
      title: 'nft_market:buy_confirmation',
      address: { amount },
      ...verified,
    },
  }),
  ReceiveNftModal: {
    screen: page(() => import('@/screens/wallet/receive'), 'ReceiveNftScreen'),
    path: 'asset/nft/receive',
    title: 'asset:receive_nfts',
    ...verified,
  },
  ProtocolSelectionModal: {
    screen: page(holdings, 'ProtocolSelectionScreen'),
    path: 'asset/nft/protocol',
    title: 'nft:select_protocols',
    needs: ['onCompleted'],
  },
  CollectibleSelectionModal: {
    screen: page(holdings, 'CollectibleSelectionScreen'),
    path: 'asset/nft/collectible',
    title: 'nft:select_collectibles',
    needs: ['onCompleted'],
  },
  NftDetailModal: { screen: page(holdings, 'NftDetailScreen'), path: 'asset/nft/:id' },
  MediaFullScreenModal: {
    screen: page(media, 'MediaFullScreen'),
    path: 'asset/nft/media',
    needs: ['address'],
    options: { headerShown: false },
  },
  AudioPlayerModal: {
    screen: page(media, 'AudioPlayerScreen'),
    path: 'asset/nft/audio',
    needs: ['fileUrl'],
    options: { headerShown: false },
  },
  AvatarSelectionModal: {
    screen: page(holdings, 'AvatarSelectionScreen'),
    path: 'user/avatar',
    title: 'nft:select_photo',
  },
  WithdrawNftModal: flow<'WithdrawNftModal'>(
    {
      NftContact: {
        screen: page(send, 'NftContactScreen'),
        path: 'asset/nft/contacts',
        title: 'contact:send_to',
        needs: ['ownershipId'],
        close: true,
        ...verified,
      },
      NftContactAdd: {
        screen: page(send, 'NftContactAddScreen'),
        path: 'asset/nft/contacts/add',
        title: 'contact:add_contact',
        needs: ['coin'],
        ...members,
      },
      NftContactAddTwoFactor: {
        screen: page(send, 'NftContactAddTwoFactorScreen'),
        path: 'asset/nft/contacts/twofactor',
        title: 'contact_two_factor:title',
        needs: ['address'],
      },
      Search: { ...search, path: 'asset/nft/contacts/search' },
      WithdrawNftDetail: {
        screen: page(send, 'WithdrawNftDetailScreen'),
        path: 'asset/nft/withdraw',
        title: 'asset:confirm_send',
        needs: ['contactId'],
        ...verified,
      },
    },
    'NftContact',
  ),
};

import type { Flow } from '@/services/routes';
import type { Contact } from '@/widgets/contacts/contact';
import { members, traders, verified } from '../access';
import { page } from '../page';
import { flow, tab, type Rows } from '../stack';
import { topTabs } from '../topTabs';
import { search } from './common';

type DepositAddress = {
  address: string | null;
  label: string | null;
  createdAt: number | string | null;
};

type Tab = 'Asset' | 'AssetDetail';
type Withdrawal<Fiat extends 'TWD' | 'USD'> = `${Fiat}Withdraw` | `${Fiat}WithdrawDetail`;

declare module '@/services/routes' {
  interface Screens {
    AssetTab: Flow<Tab>;
    Asset: Flow<'AssetSpot' | 'AssetLending' | 'AssetNft'>;
    AssetSpot: undefined;
    AssetLending: undefined;
    AssetNft: undefined;
    AssetDetail: { currency: string };

    ReceiveModal: Flow<'Receive' | 'ReceiveDetail' | 'AddressList'>;
    Receive: { currency: string };
    /** `code` is that of the coin on one of its networks. */
    AddressList: { currency: string; code: string };
    ReceiveDetail: { currency: string; code: string; deposit: DepositAddress };

    SendModal: Flow<
      'Contact' | 'ContactAdd' | 'ContactAddTwoFactorModal' | 'Search' | 'Send' | 'SendDetail'
    >;
    Contact: { currency: string };
    ContactAdd: { currency: string };
    ContactAddTwoFactorModal: {
      currency: string;
      name: string;
      address: string;
      currencyVersion: string | null;
    };
    Send: { currency: string; contact: Contact };
    SendDetail: {
      currency: string;
      contactId: string;
      amount: string;
      /** In TWD. */
      estimate?: string;
    };

    TWDDepositModal: Flow<'TWDDeposit'>;
    TWDDeposit: undefined;
    TWDWithdrawModal: Flow<Withdrawal<'TWD'>>;
    TWDWithdraw: undefined;
    TWDWithdrawDetail: { funds: string };
    USDDepositModal: undefined;
    USDWithdrawModal: Flow<Withdrawal<'USD'>>;
    USDWithdraw: undefined;
    USDWithdrawDetail: { funds: string };
    /** Goes on with what the contract was agreed to for. */
    DefiConfirmModal: { onAgreed: () => void };
  }
}

export const assets = () => import('@/screens/wallet/assets');

export const AssetTab = tab<'AssetTab'>('Asset', {
  Asset: {
    screen: topTabs<'Asset'>(
      {
        AssetSpot: { screen: page(assets, 'AssetSpotScreen'), path: 'spot', title: 'asset:spot' },
        AssetLending: {
          screen: page(() => import('@/screens/yield/holdings'), 'AssetLendingScreen'),
          path: 'lending',
          title: 'asset:yield',
        },
        AssetNft: {
          screen: page(() => import('@/screens/nft/holdings'), 'AssetNftScreen'),
          path: 'nft',
          title: 'asset:nfts',
        },
      },
      {
        frame: page(assets, 'AssetScreen'),
        before: page(assets, 'TotalBalance'),
        isColoured: true,
      },
    ),
    path: 'asset',
    title: 'tabs:asset',
    guards: ['MustSignedIn'],
  },
  AssetDetail: { screen: page(assets, 'AssetDetailScreen'), path: 'asset/:currency' },
});

const contacts = () => import('@/screens/wallet/contacts');
const send = () => import('@/screens/wallet/send');
const receive = () => import('@/screens/wallet/receive');
const deposit = () => import('@/screens/wallet/deposit');
const withdraw = () => import('@/screens/wallet/withdraw');

type Modals =
  | 'ReceiveModal'
  | 'SendModal'
  | 'TWDDepositModal'
  | 'TWDWithdrawModal'
  | 'USDDepositModal'
  | 'USDWithdrawModal'
  | 'DefiConfirmModal';

export const wallet: Rows<Modals> = {
  ReceiveModal: flow<'ReceiveModal'>(
    {
      Receive: {
        screen: page(receive, 'ReceiveScreen'),
        path: 'receive/:currency',
        close: true,
        ...verified,
      },
      ReceiveDetail: {
        screen: page(receive, 'ReceiveDetailScreen'),
        path: 'receive/:currency/detail',
        needs: ['deposit'],
        ...verified,
      },
      AddressList: {
        screen: page(receive, 'AddressListScreen'),
        path: 'receive/:currency/addresses',
        needs: ['code'],
        ...verified,
      },
    },
    'Receive',
  ),
  SendModal: flow<'SendModal'>(
    {
      Contact: {
        screen: page(contacts, 'ContactScreen'),
        path: 'asset/contact',
        title: 'contact:send_to',
        needs: ['currency'],
        close: true,
        ...verified,
      },
      ContactAdd: {
        screen: page(contacts, 'ContactAddScreen'),
        path: 'asset/contact/add',
        title: 'contact:add_contact',
        needs: ['currency'],
        ...members,
      },
      ContactAddTwoFactorModal: {
        screen: page(contacts, 'ContactAddTwoFactorScreen'),
        path: 'asset/contact/twofactor',
        title: 'contact_two_factor:title',
        needs: ['address'],
      },
      Search: { ...search, path: 'asset/contact/search' },
      Send: {
        screen: page(send, 'SendScreen'),
        path: 'asset/send',
        needs: ['contact'],
        ...verified,
      },
      SendDetail: {
        screen: page(send, 'SendDetailScreen'),
        path: 'asset/send/detail',
        title: 'asset:confirm_send',
        needs: ['contactId'],
        ...verified,
      },
    },
    'Contact',
  ),
  TWDDepositModal: flow<'TWDDepositModal'>({
    TWDDeposit: {
      screen: page(deposit, 'TWDDepositScreen'),
      path: 'asset/deposit/twd',
      title: 'asset:twd_deposit_title',
      close: true,
      ...traders,
    },
  }),
  TWDWithdrawModal: flow<'TWDWithdrawModal'>(
    {
      TWDWithdraw: {
        screen: page(withdraw, 'TWDWithdrawScreen'),
        path: 'asset/withdraw/twd',
        title: 'asset:withdraw',
        close: true,
        ...traders,
      },
      TWDWithdrawDetail: {
        screen: page(withdraw, 'TWDWithdrawDetailScreen'),
        path: 'asset/withdraw/twd/detail',
        title: 'asset:confirm_withdraw',
        needs: ['funds'],
        ...traders,
      },
    },
    'TWDWithdraw',
  ),
  USDDepositModal: {
    screen: page(deposit, 'USDDepositScreen'),
    path: 'asset/deposit/usd',
    title: 'asset:usd_deposit_title',
    ...traders,
  },
  USDWithdrawModal: flow<'USDWithdrawModal'>(
    {
      USDWithdraw: {
        screen: page(withdraw, 'USDWithdrawScreen'),
        path: 'asset/withdraw/usd',
        title: 'asset:withdraw_usd',
        close: true,
        ...traders,
      },
      USDWithdrawDetail: {
        screen: page(withdraw, 'USDWithdrawDetailScreen'),
        path: 'asset/withdraw/usd/detail',
        title: 'asset:confirm_withdraw',
        needs: ['funds'],
        ...traders,
      },
    },
    'USDWithdraw',
  ),
  DefiConfirmModal: {
    screen: page(send, 'DefiConfirmScreen'),
    path: 'asset/defi',
    title: 'defi:header_title',
    needs: ['onAgreed'],
  },
};

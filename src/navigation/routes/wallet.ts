import type { Flow } from '@/services/routes';
import type { Contact } from '@/widgets/contacts/contact';
import { page } from '../page';
import { flow, stack, type Rows } from '../stack';
import { topTabs } from '../topTabs';
import { search } from './common';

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
    ReceiveDetail: { currency: string };
    AddressList: { currency: string };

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
      /** What leaves the member, as it was typed, and the part of it that the network takes. */
      amount: string;
      fee: string;
      /** In TWD. */
      estimate?: string;
      /** Decimals of the coin. */
      precision: number;
    };

    TWDDepositModal: Flow<'TWDDeposit'>;
    TWDDeposit: Flow<'BankTransfer'>;
    BankTransfer: undefined;
    TWDWithdrawModal: Flow<Withdrawal<'TWD'>>;
    TWDWithdraw: undefined;
    TWDWithdrawDetail: undefined;
    USDDepositModal: undefined;
    USDWithdrawModal: Flow<Withdrawal<'USD'>>;
    USDWithdraw: undefined;
    USDWithdrawDetail: undefined;
    DefiConfirmModal: undefined;
  }
}

export const AssetTab = stack<Tab>({
  Asset: {
    screen: topTabs<'Asset'>({
      AssetSpot: { path: 'spot', title: 'asset:spot' },
      AssetLending: { path: 'lending', title: 'asset:yield' },
      AssetNft: { path: 'nft', title: 'asset:nfts' },
    }),
    path: 'asset',
    title: 'tabs:asset',
    guards: ['MustSignedIn'],
  },
  AssetDetail: { path: 'asset/:currency' },
});

const contacts = () => import('@/screens/wallet/contacts');

const withdrawal = { guards: ['MustSignedIn', 'MustActivateAccount', 'CanTrade'] } as const;
const transfer = { guards: ['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend'] } as const;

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
      Receive: { path: 'receive/:currency', close: true, ...transfer },
      ReceiveDetail: { path: 'receive/:currency/detail', ...transfer },
      AddressList: { path: 'receive/:currency/addresses', ...transfer },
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
        ...transfer,
      },
      ContactAdd: {
        screen: page(contacts, 'ContactAddScreen'),
        path: 'asset/contact/add',
        title: 'contact:add_contact',
        needs: ['currency'],
        guards: ['MustSignedIn', 'MustActivateAccount'],
      },
      ContactAddTwoFactorModal: {
        screen: page(contacts, 'ContactAddTwoFactorScreen'),
        path: 'asset/contact/twofactor',
        title: 'contact_two_factor:title',
        needs: ['address'],
      },
      Search: { ...search, path: 'asset/contact/search' },
      Send: { path: 'asset/send', close: true, ...transfer },
      SendDetail: { path: 'asset/send/detail', title: 'asset:confirm_send', ...transfer },
    },
    'Send',
  ),
  TWDDepositModal: flow<'TWDDepositModal'>(
    {
      TWDDeposit: {
        screen: topTabs<'TWDDeposit'>({
          BankTransfer: { path: 'bank_transfer', title: 'payment_methods:bank_transfer' },
        }),
        path: 'asset/deposit/twd',
        title: 'asset:twd_deposit_title',
        close: true,
        ...withdrawal,
      },
    },
    'TWDDeposit',
  ),
  TWDWithdrawModal: flow<'TWDWithdrawModal'>(
    {
      TWDWithdraw: {
        path: 'asset/withdraw/twd',
        title: 'asset:withdraw',
        close: true,
        ...withdrawal,
      },
      TWDWithdrawDetail: {
        path: 'asset/withdraw/twd/detail',
        title: 'asset:confirm_withdraw',
        ...withdrawal,
      },
    },
    'TWDWithdraw',
  ),
  USDDepositModal: {
    path: 'asset/deposit/usd',
    title: 'asset:usd_deposit_title',
    ...withdrawal,
  },
  USDWithdrawModal: flow<'USDWithdrawModal'>(
    {
      USDWithdraw: {
        path: 'asset/withdraw/usd',
        title: 'asset:withdraw',
        close: true,
        ...withdrawal,
      },
      USDWithdrawDetail: {
        path: 'asset/withdraw/usd/detail',
        title: 'asset:confirm_withdraw',
        ...withdrawal,
      },
    },
    'USDWithdraw',
  ),
  DefiConfirmModal: { path: 'asset/defi' },
};

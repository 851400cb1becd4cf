import type { Flow } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import type { Transaction } from '@/widgets/history/transaction';
import type { Stake } from '@/widgets/staking/stake';
import { members } from '../access';
import { flag } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';
import { topTabs } from '../topTabs';
import { currencySelection } from './common';

type ById = { transactionId: string };
type Order = { orderId: string };
type TokenTransaction = ById & {
  /** The record, from whoever has it already. */
  targetTransaction?: Transaction;
  /** It is the reward of a code that was redeemed just now. */
  isRedemptionSuccessful?: boolean;
};

declare module '@/services/routes' {
  interface Screens {
    HistoryModal: Flow<
      | 'History'
      | 'HistoryTokenOrderDetail'
      | 'HistoryNftOrderDetail'
      | 'HistoryTokenTransactionDetail'
      | 'HistoryNftTransactionDetail'
      | 'HistoryLendingDetail'
      | 'HistoryZuvioCustomerPaymentTransactionDetail'
      | 'HistoryZuvioAgentPaymentTransactionDetail'
      | 'ExportTransactionHistory'
      | 'CurrencySelection'
    >;
    History:
      | (NonNullable<
          Flow<
            | 'HistoryOrder'
            | 'HistoryTransaction'
            | 'HistoryLending'
            | 'HistoryStake'
            | 'HistoryZuvio'
          >
        > & { isFromDesktopHeader?: boolean })
      | { screen?: undefined; isFromDesktopHeader?: boolean }
      | undefined;
    HistoryOrder: undefined;
    HistoryTransaction: undefined;
    HistoryLending: undefined;
    HistoryStake: undefined;
    HistoryZuvio: undefined;
    HistoryTokenOrderDetail: Order;
    HistoryTokenOrderDetailModal: Order;
    HistoryNftOrderDetail: ById;
    HistoryNftOrderDetailModal: ById;
    HistoryTokenTransactionDetail: TokenTransaction;
    HistoryTokenTransactionDetailModal: TokenTransaction;
    HistoryNftTransactionDetail: ById;
    HistoryNftTransactionDetailModal: ById;
    HistoryLendingDetail: { subscriptionId: string };
    HistoryLendingDetailModal: { subscriptionId: string };
    /** The record of a stake that has just been made. */
    HistoryStakeDetailModal: { stakeData: Stake };
    HistoryZuvioCustomerPaymentTransactionDetail: ById;
    /** A merchant's addresses come from the server, never from a link: no `address` may hold them. */
    HistoryZuvioCustomerPaymentTransactionDetailModal: ById & {
      confirmUrl?: string | null;
      cancelUrl?: string | null;
      isFromQrcode?: boolean;
    };
    HistoryZuvioAgentPaymentTransactionDetail: ById;
    HistoryZuvioAgentPaymentTransactionDetailModal: ById;
    ExportTransactionHistory: undefined;
  }
}

const hub = () => import('@/screens/history/hub');
const receipts = () => import('@/screens/history/receipts');
const scanToPay = () => import('@/screens/zuvio/history');

/** A receipt opens out of the history, or above everything else when something has just been done. */
const receipt = <Name extends keyof Awaited<ReturnType<typeof receipts>>>(
  name: Name,
  title: TextKey,
) => ({ screen: page(receipts, name), title, ...members });

const tokenOrder = receipt('HistoryTokenOrderDetailScreen', 'order:order_detail');
const nftOrder = receipt('HistoryNftOrderDetailScreen', 'order:order_detail');
const tokenTransaction = receipt(
  'HistoryTokenTransactionDetailScreen',
  'transaction:transaction_detail',
);
const nftTransaction = receipt(
  'HistoryNftTransactionDetailScreen',
  'transaction:transaction_detail',
);
const lending = receipt('HistoryLendingDetailScreen', 'yield:subscription_detail');
const payment = {
  screen: page(scanToPay, 'HistoryZuvioCustomerPaymentTransactionDetailScreen'),
  title: 'zuvio:history.customer_payment_title',
  ...members,
} as const;
const collection = {
  screen: page(scanToPay, 'HistoryZuvioAgentPaymentTransactionDetailScreen'),
  title: 'zuvio:history.agent_payment_title',
  needs: ['transactionId'],
  ...members,
} as const;

type Modals =
  | 'HistoryModal'
  | 'HistoryTokenOrderDetailModal'
  | 'HistoryNftOrderDetailModal'
  | 'HistoryTokenTransactionDetailModal'
  | 'HistoryNftTransactionDetailModal'
  | 'HistoryLendingDetailModal'
  | 'HistoryStakeDetailModal'
  | 'HistoryZuvioCustomerPaymentTransactionDetailModal'
  | 'HistoryZuvioAgentPaymentTransactionDetailModal';

export const history: Rows<Modals> = {
  HistoryModal: flow<'HistoryModal'>(
    {
      History: {
        screen: topTabs<'History'>(
          {
            HistoryOrder: {
              screen: page(hub, 'HistoryOrderScreen'),
              path: 'order',
              title: 'history:orders',
            },
            HistoryTransaction: {
              screen: page(hub, 'HistoryTransactionScreen'),
              path: 'transaction',
              title: 'history:transactions',
            },
            HistoryLending: {
              screen: page(hub, 'HistoryLendingScreen'),
              path: 'lending',
              title: 'history:yield',
            },
            HistoryStake: {
              screen: page(hub, 'HistoryStakeScreen'),
              path: 'stake',
              title: 'history:stake',
            },
            HistoryZuvio: {
              screen: page(scanToPay, 'HistoryZuvioScreen'),
              path: 'payment',
              title: 'history:zuvio',
            },
          },
          { frame: page(hub, 'HistoryScreen') },
        ),
        path: 'history',
        address: { isFromDesktopHeader: flag },
        title: 'history:header_title',
        ...members,
      },
      HistoryTokenOrderDetail: { ...tokenOrder, path: 'history/order/:orderId/detail' },
      HistoryNftOrderDetail: { ...nftOrder, path: 'history/order/nft/:transactionId/detail' },
      HistoryTokenTransactionDetail: {
        ...tokenTransaction,
        path: 'history/transaction/:transactionId/detail',
      },
      HistoryNftTransactionDetail: {
        ...nftTransaction,
        path: 'history/transaction/nft/:transactionId/detail',
      },
      HistoryLendingDetail: { ...lending, path: 'history/lending/:subscriptionId/detail' },
      HistoryZuvioCustomerPaymentTransactionDetail: {
        ...payment,
        path: 'history/payment/customer/:transactionId/detail',
      },
      HistoryZuvioAgentPaymentTransactionDetail: {
        ...collection,
        path: 'history/payment/agent/detail',
      },
      ExportTransactionHistory: {
        screen: page(() => import('@/screens/history/export'), 'ExportTransactionHistoryScreen'),
        path: 'history/export',
        title: 'exportTransactionHistory:header_title',
        ...members,
      },
      CurrencySelection: { ...currencySelection, path: 'history/currency' },
    },
    'History',
  ),
  HistoryTokenOrderDetailModal: { ...tokenOrder, path: 'history/order/:orderId' },
  HistoryNftOrderDetailModal: { ...nftOrder, path: 'history/order/nft/:transactionId' },
  HistoryTokenTransactionDetailModal: {
    ...tokenTransaction,
    path: 'history/transaction/:transactionId',
  },
  HistoryNftTransactionDetailModal: {
    ...nftTransaction,
    path: 'history/transaction/nft/:transactionId',
  },
  HistoryLendingDetailModal: { ...lending, path: 'history/lending/:subscriptionId' },
  HistoryStakeDetailModal: {
    ...receipt('HistoryStakeDetailScreen', 'stake:staking_detail'),
    path: 'history/stake/detail',
    needs: ['stakeData'],
  },
  HistoryZuvioCustomerPaymentTransactionDetailModal: {
    ...payment,
    path: 'history/payment/customer/:transactionId',
  },
  HistoryZuvioAgentPaymentTransactionDetailModal: collection,
};

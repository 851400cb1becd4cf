import type { Flow } from '@/services/routes';
import { flag } from '../address';
import { page } from '../page';
import { flow, type Row, type Rows } from '../stack';
import { topTabs } from '../topTabs';
import { currencySelection } from './common';

type Order = { orderId: string };
type Transaction = { transactionId: string };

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
    HistoryNftOrderDetail: Transaction;
    HistoryNftOrderDetailModal: Transaction;
    HistoryTokenTransactionDetail: Transaction;
    HistoryTokenTransactionDetailModal: Transaction;
    HistoryNftTransactionDetail: Transaction;
    HistoryNftTransactionDetailModal: Transaction;
    HistoryLendingDetail: { subscriptionId: string };
    HistoryLendingDetailModal: { subscriptionId: string };
    HistoryStakeDetailModal: undefined;
    HistoryZuvioCustomerPaymentTransactionDetail: Transaction;
    HistoryZuvioCustomerPaymentTransactionDetailModal: Transaction;
    HistoryZuvioAgentPaymentTransactionDetail: undefined;
    HistoryZuvioAgentPaymentTransactionDetailModal: undefined;
    ExportTransactionHistory: undefined;
  }
}

const load = () => import('@/screens/history');

const members = { guards: ['MustSignedIn', 'MustActivateAccount'] } as const;

/** A receipt opens out of the history, or above everything else when something has just been done. */
const tokenOrder: Row<'HistoryTokenOrderDetail' | 'HistoryTokenOrderDetailModal'> = {
  screen: page(load, 'HistoryTokenOrderDetailScreen'),
  title: 'order:order_detail',
  ...members,
};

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
              screen: page(load, 'HistoryOrderScreen'),
              path: 'order',
              title: 'history:orders',
            },
            HistoryTransaction: { path: 'transaction', title: 'history:transactions' },
            HistoryLending: { path: 'lending', title: 'history:yield' },
            HistoryStake: { path: 'stake', title: 'history:stake' },
            HistoryZuvio: { path: 'payment', title: 'history:zuvio' },
          },
          { frame: page(load, 'HistoryScreen') },
        ),
        path: 'history',
        address: { isFromDesktopHeader: flag },
        title: 'history:header_title',
        ...members,
      },
      HistoryTokenOrderDetail: { ...tokenOrder, path: 'history/order/:orderId/detail' },
      HistoryNftOrderDetail: { path: 'history/order/nft/:transactionId/detail', ...members },
      HistoryTokenTransactionDetail: {
        path: 'history/transaction/:transactionId/detail',
        ...members,
      },
      HistoryNftTransactionDetail: {
        path: 'history/transaction/nft/:transactionId/detail',
        ...members,
      },
      HistoryLendingDetail: { path: 'history/lending/:subscriptionId/detail', ...members },
      HistoryZuvioCustomerPaymentTransactionDetail: {
        path: 'history/payment/customer/:transactionId/detail',
        ...members,
      },
      HistoryZuvioAgentPaymentTransactionDetail: {
        path: 'history/payment/agent/detail',
        ...members,
      },
      ExportTransactionHistory: {
        path: 'history/export',
        title: 'exportTransactionHistory:header_title',
        ...members,
      },
      CurrencySelection: { ...currencySelection, path: 'history/currency' },
    },
    'History',
  ),
  HistoryTokenOrderDetailModal: { ...tokenOrder, path: 'history/order/:orderId' },
  HistoryNftOrderDetailModal: { path: 'history/order/nft/:transactionId', ...members },
  HistoryTokenTransactionDetailModal: { path: 'history/transaction/:transactionId', ...members },
  HistoryNftTransactionDetailModal: { path: 'history/transaction/nft/:transactionId', ...members },
  HistoryLendingDetailModal: members,
  HistoryStakeDetailModal: members,
  HistoryZuvioCustomerPaymentTransactionDetailModal: {
    path: 'history/payment/customer/:transactionId',
    ...members,
  },
  HistoryZuvioAgentPaymentTransactionDetailModal: members,
};

import type { Amount } from 'kestrova-native-ui';
import type { OrderSide, PaymentMethod } from '@/api/money/orders';
import type { Flow } from '@/services/routes';
import { verified } from '../access';
import { coin, flag, oneOf } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';
import { currencySelection } from './common';

declare module '@/services/routes' {
  interface Screens {
    TradeModal: Flow<'Trade' | 'TradeDetail' | 'CurrencySelection'>;
    Trade: {
      side: OrderSide;
      currency: string;
      /** The fiat in which the member thinks. */
      fiatCurrency?: string;
      /** The member comes from binding a LINE Bank account. */
      lineBankBound?: boolean;
    };
    TradeDetail: {
      side: OrderSide;
      base: string;
      quote: string;
      /** What the member typed, in one of the two currencies. */
      lockedAmount: Amount;
      price: string;
      /** What the balance would pay, in case that it can pay all by then. */
      balancePrice: string;
      paymentType: PaymentMethod;
      /** Whether the TWD balance pays as much of a buy as it can. */
      payWithBalance: boolean;
    };
    PendingOrderModal: { orderId: string };
  }
}

export const order = () => import('@/screens/trade/order');

export const trade: Rows<'TradeModal' | 'PendingOrderModal'> = {
  TradeModal: flow<'TradeModal'>(
    {
      Trade: {
        screen: page(order, 'TradeScreen'),
        path: 'trade',
        address: {
          side: oneOf('buy', 'sell'),
          currency: coin,
          fiatCurrency: coin,
          lineBankBound: flag,
        },
        needs: ['side', 'currency'],
        guards: ['MustSignedIn'],
        close: true,
      },
      TradeDetail: {
        screen: page(order, 'TradeDetailScreen'),
        path: 'trade/detail',
        title: 'trade:confirm_order',
        needs: ['lockedAmount'],
        ...verified,
      },
      CurrencySelection: { ...currencySelection, path: 'trade/currency' },
    },
    'Trade',
  ),
  PendingOrderModal: {
    screen: page(() => import('@/screens/trade/payment'), 'PendingOrderScreen'),
    path: 'pending_order',
    title: 'order:order_detail',
    needs: ['orderId'],
  },
};

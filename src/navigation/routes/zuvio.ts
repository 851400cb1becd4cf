import type { Flow } from '@/services/routes';
import { verified } from '../access';
import { flag } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';
import { currencySelection } from './common';

declare module '@/services/routes' {
  interface Screens {
    ZuvioMerchantPaymentModal: Flow<'ZuvioMerchantPayment'>;
    ZuvioMerchantPayment: { id: string };
    ZuvioPaymentModal: Flow<'ZuvioPayment'>;
    /** `isFromQrcode` is set by the app itself: whoever pays there doesn't return to a merchant's site. */
    ZuvioPayment: { id: string; isFromQrcode?: boolean };
    CollectPaymentModal: Flow<'CollectPayment' | 'CurrencySelection' | 'PaymentCode'>;
    CollectPayment: undefined;
    /** The request that was made, and what makes another one like it. */
    PaymentCode: { id: string; amount: string; currency: string; description: string };
  }
}

const collect = () => import('@/screens/zuvio/collect');

type Modals = 'ZuvioMerchantPaymentModal' | 'ZuvioPaymentModal' | 'CollectPaymentModal';

export const zuvio: Rows<Modals> = {
  ZuvioMerchantPaymentModal: flow<'ZuvioMerchantPaymentModal'>({
    ZuvioMerchantPayment: {
      screen: page(() => import('@/screens/zuvio/merchant'), 'ZuvioMerchantPaymentScreen'),
      path: 'payment/merchant/:id',
      title: 'zuvio:merchant_payment_title',
      // It belongs to the merchant's site as much as to this one.
      options: { headerShown: false },
    },
  }),
  ZuvioPaymentModal: flow<'ZuvioPaymentModal'>({
    ZuvioPayment: {
      screen: page(() => import('@/screens/zuvio/payment'), 'ZuvioPaymentScreen'),
      path: 'payment/:id',
      title: 'zuvio:pay.title',
      address: { isFromQrcode: flag },
      ...verified,
    },
  }),
  CollectPaymentModal: flow<'CollectPaymentModal'>({
    CollectPayment: {
      screen: page(collect, 'CollectPaymentScreen'),
      title: 'zuvio:collect_payment.title',
      close: true,
    },
    CurrencySelection: currencySelection,
    PaymentCode: {
      screen: page(collect, 'PaymentQRCodeScreen'),
      title: 'zuvio:collect_payment.payment_code',
      close: true,
      needs: ['id'],
    },
  }),
};

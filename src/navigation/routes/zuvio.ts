import type { Flow } from '@/services/routes';
import { flow, type Rows } from '../stack';
import { currencySelection } from './common';

declare module '@/services/routes' {
  interface Screens {
    ZuvioMerchantPaymentModal: Flow<'ZuvioMerchantPayment'>;
    ZuvioMerchantPayment: { id: string };
    ZuvioPaymentModal: Flow<'ZuvioPayment'>;
    ZuvioPayment: { id: string; isFromQrcode?: boolean };
    CollectPaymentModal: Flow<'CollectPayment' | 'CurrencySelection' | 'PaymentCode'>;
    CollectPayment: undefined;
    PaymentCode: undefined;
  }
}

type Modals = 'ZuvioMerchantPaymentModal' | 'ZuvioPaymentModal' | 'CollectPaymentModal';

export const zuvio: Rows<Modals> = {
  ZuvioMerchantPaymentModal: flow<'ZuvioMerchantPaymentModal'>({
    ZuvioMerchantPayment: { path: 'payment/merchant/:id', title: 'zuvio:merchant_payment_title' },
  }),
  ZuvioPaymentModal: flow<'ZuvioPaymentModal'>({
    ZuvioPayment: {
      path: 'payment/:id',
      title: 'zuvio:pay.title',
      guards: ['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend'],
    },
  }),
  CollectPaymentModal: flow<'CollectPaymentModal'>({
    CollectPayment: { title: 'zuvio:collect_payment.title' },
    CurrencySelection: currencySelection,
    PaymentCode: { title: 'zuvio:collect_payment.payment_code' },
  }),
};

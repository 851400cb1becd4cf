export { ZuvioMerchantPaymentScreen } from './ZuvioMerchantPaymentScreen';

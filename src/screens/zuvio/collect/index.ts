export { CollectPaymentScreen } from './CollectPaymentScreen';
export { PaymentQRCodeScreen } from './PaymentQRCodeScreen';

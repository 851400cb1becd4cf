export { ZuvioPaymentScreen } from './ZuvioPaymentScreen';

export { AccountBindingScreen } from './AccountBindingScreen';
export { BankTransferScreen } from './BankTransferScreen';
export { PaymentMethodsScreen } from './PaymentMethodsScreen';

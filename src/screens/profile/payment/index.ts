export { AccountBindingScreen } from './AccountBindingScreen';
export { BankTransferScreen } from './BankTransferScreen';

export { TWDDepositConfirmScreen } from './TWDDepositConfirmScreen';
export { TWDDepositScreen } from './TWDDepositScreen';
export { USDDepositScreen } from './USDDepositScreen';

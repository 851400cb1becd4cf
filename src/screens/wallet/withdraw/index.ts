export { TWDWithdrawDetailScreen, USDWithdrawDetailScreen } from './WithdrawDetailScreen';
export { TWDWithdrawScreen, USDWithdrawScreen } from './WithdrawScreen';

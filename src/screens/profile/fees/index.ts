export { FeesTradesScreen, FeesTransferScreen } from './feesScreens';

export { PendingOrderScreen } from './PendingOrderScreen';

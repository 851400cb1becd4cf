export { DefiConfirmScreen } from './DefiConfirmScreen';
export { SendDetailScreen } from './SendDetailScreen';
export { SendScreen } from './SendScreen';

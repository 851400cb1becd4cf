export { AddressListScreen } from './AddressListScreen';
export { ReceiveDetailScreen } from './ReceiveDetailScreen';
export { ReceiveNftScreen } from './ReceiveNftScreen';
export { ReceiveScreen } from './ReceiveScreen';

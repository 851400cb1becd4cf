export { SubscribeConfirmScreen } from './SubscribeConfirmScreen';
export { SubscribeScreen } from './SubscribeScreen';

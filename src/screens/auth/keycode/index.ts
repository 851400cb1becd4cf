export { KeyCodeScreen } from './KeyCodeScreen';

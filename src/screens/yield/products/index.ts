export { LendingScreen } from './LendingScreen';

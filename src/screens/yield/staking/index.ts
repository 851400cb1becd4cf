export { StakeScreen } from './StakeScreen';
export { UnstakeScreen } from './UnstakeScreen';

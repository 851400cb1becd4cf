export { DeviceAuthorizationScreen } from './DeviceAuthorizationScreen';
export { EmailConfirmationScreen } from './EmailConfirmationScreen';
export { FreezeScreen } from './FreezeScreen';
export { ResetPasswordScreen } from './ResetPasswordScreen';
export { UnlockConfirmationScreen } from './UnlockConfirmationScreen';

export { AppTwoFactorScreen } from './AppTwoFactorScreen';
export { AuthenticatorRemovedScreen } from './AuthenticatorRemovedScreen';
export { AutoTwoFactorScreen } from './AutoTwoFactorScreen';
export { ChangePasswordScreen } from './ChangePasswordScreen';
export { ManualTwoFactorScreen } from './ManualTwoFactorScreen';
export { TwoFactorActivatedScreen } from './TwoFactorActivatedScreen';
export { TwoFactorSettingScreen } from './TwoFactorSettingScreen';

export { ContactUsScreen } from './ContactUsScreen';
export { DeletionScreen } from './DeletionScreen';
export { InvoiceSettingScreen } from './InvoiceSettingScreen';
export { NotificationSettingScreen } from './NotificationSettingScreen';
export { PreferenceFiatScreen, PreferenceLanguageScreen } from './preferenceScreens';
export { ProfileScreen } from './ProfileScreen';

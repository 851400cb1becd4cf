export { ContactAddScreen } from './ContactAddScreen';
export { ContactAddTwoFactorScreen } from './ContactAddTwoFactorScreen';
export { ContactScreen } from './ContactScreen';

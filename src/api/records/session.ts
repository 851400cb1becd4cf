import { Analytics } from '@/app/services/analytics';
import { setReportedUser } from '@/app/services/errorReports';
import { NavigationService } from '@/app/services/navigation';
import { clearCache } from '../client/cache';
import {
  defaults,
  getRecord,
  getRecords,
  setRecords,
  updateRecord,
  useRecord,
  type Records,
} from './records';

/** Grows whenever another member, or nobody, takes the place of the last one. */
let sessionNumber = 0;

export const getSessionNumber = () => sessionNumber;

export const getAuth = () => getRecord('auth');

export const getAccessToken = () => getAuth().accessToken;

export const getIsAuth = () => getAccessToken() !== '';

/** The signed-in state for screens. */
export function useAuth() {
  const { accessToken, isActivated } = useRecord('auth');
  return { isAuth: accessToken !== '', accessToken, isActivated };
}

/** Tells analytics and the error reports who is signed in. */
export function syncIdentity() {
  const { account } = getAuth();
  Analytics.identify(account);
  setReportedUser(account);
}

/** What the server told the last member is nobody else's business. */
function forgetMember() {
  sessionNumber += 1;
  clearCache();
}

/** Stores what the server told of the session; fields that it left out keep their values. */
export function storeAuth(fields: Partial<Records['auth']>) {
  const { account } = getAuth();
  const isOther = fields.account !== undefined && fields.account !== account;
  if (isOther) forgetMember();
  updateRecord('auth', fields);
  syncIdentity();
}

/** Signs out on this device: the member's data and settings go, the choices that belong to the device stay. */
export function signOut() {
  const records = getRecords();
  const { language, fiatCurrency, hideSecurityReminder } = records.preference;
  setRecords({
    ...records,
    auth: defaults.auth,
    preference: { ...defaults.preference, language, fiatCurrency, hideSecurityReminder },
  });
  forgetMember();
  setReportedUser(null);
}

/** Signs out and asks to sign in again. */
export function forceLogout() {
  signOut();
  setTimeout(() => NavigationService.navigate('SignInModal', { screen: 'SignIn' }));
}

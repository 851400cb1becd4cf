import { LoadingSpinner } from 'kestrova-native-ui';
import { Analytics } from '@/services/analytics';
import { setReportedUser } from '@/services/errorReports';
import { NavigationService } from '@/services/navigation';
import { clearCache } from '../client/cache';
import { defaults, getRecord, getRecords, setRecords, useRecord, type Records } from './records';

/** Grows whenever another member, or nobody, takes the place of the last one. */
let sessionNumber = 0;

export const getSessionNumber = () => sessionNumber;

/** For what takes a while: the returned function tells whether the member has left since. A visitor can't. */
export function watchSession() {
  const session = sessionNumber;
  const isAuth = getIsAuth();
  return () => isAuth && session !== sessionNumber;
}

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
  setReportedUser(account || null);
}

/** A member signs up with the address as typed, and the server may tell it in another spelling. */
export const isSameAccount = (one: string, other: string) =>
  one.toLowerCase() === other.toLowerCase();

/**
 * Puts records in place. Nothing of a member who leaves stays behind for the next one, however they leave: what the
 * server told goes, and so do the open screens, which may still show it.
 */
export function setSession(next: Records) {
  const { account, accessToken } = getAuth();
  const isOther = !isSameAccount(next.auth.account, account);
  const hasLeft = accessToken !== '' && (isOther || next.auth.accessToken === '');
  if (hasLeft) {
    NavigationService.reset();
    // What the member was waiting for may take a while yet.
    LoadingSpinner.hide();
  }
  setRecords(next);
  if (hasLeft || isOther) {
    sessionNumber += 1;
    clearCache();
  }
  syncIdentity();
}

type Answer = { [Field in keyof Records['auth']]?: Records['auth'][Field] | null };

/** Stores what the server told of the session. What it left open stays as it was, unless that was another member's. */
export function storeAuth(answer: Answer) {
  const { account } = getAuth();
  const isOther = Boolean(answer.account) && !isSameAccount(answer.account ?? '', account);
  if (isOther && account) signOut();
  const records = getRecords();
  const given = Object.entries(answer).filter(
    ([field, value]) => field in defaults.auth && value !== null && value !== undefined,
  );
  const known = isOther ? defaults.auth : records.auth;
  setSession({ ...records, auth: { ...known, ...Object.fromEntries(given) } });
}

/** Signs out on this device: the member's data and settings go, the choices that belong to the device stay. */
export function signOut() {
  const records = getRecords();
  const { language, fiatCurrency, hideSecurityReminder } = records.preference;
  setSession({
    ...records,
    auth: defaults.auth,
    preference: { ...defaults.preference, language, fiatCurrency, hideSecurityReminder },
  });
}

/** Signs out and asks to sign in again. */
export function forceLogout() {
  signOut();
  setTimeout(() => NavigationService.navigate('SignInModal', { screen: 'SignIn' }));
}

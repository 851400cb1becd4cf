import { useSyncExternalStore } from 'react';

export type Duration = 'DAY' | 'WEEK' | 'MONTH' | 'QUARTER' | 'HALF_YEAR' | 'YEAR' | 'ALL';
export type FiatCurrency = 'TWD' | 'USD';

/** What the device remembers, one record for each subject. */
export type Records = {
  auth: {
    account: string;
    email: string;
    /** Empty when nobody is signed in. */
    accessToken: string;
    refreshToken: string;
    createdAt: string;
    /** Null until the server has told. */
    isActivated: boolean | null;
    currentTwoFactor: string | null;
    enabledTwoFactors: string[] | null;
  };
  signInInfo: { rememberedEmail: string };
  preference: {
    duration: Duration;
    navDuration: Duration;
    language: 'default' | 'en' | 'zh-TW';
    /** Empty when none is set. */
    passcode: string;
    /** Wrong PINs since the app was last opened: starting it anew gives no more guesses. */
    wrongPins: number;
    biometricsOn: boolean;
    supportBiometrics: boolean;
    autoLogout: boolean;
    fiatCurrency: FiatCurrency;
    hideAssets: boolean;
    hideMicroAssets: boolean;
    hideSecurityReminder: boolean;
  };
  /** A list of currency codes as JSON text. */
  favorite: { currencies: string };
  /** As above: the coins of the latest price snapshot. */
  availableCurrencies: { currencies: string };
  notification: { pushToken: string; hasShownPurpose: boolean };
};

export type RecordName = keyof Records;

export const defaults: Records = {
  auth: {
    account: '',
    email: '',
    accessToken: '',
    refreshToken: '',
    createdAt: '',
    isActivated: null,
    currentTwoFactor: null,
    enabledTwoFactors: null,
  },
  signInInfo: { rememberedEmail: '' },
  preference: {
    duration: 'MONTH',
    navDuration: 'QUARTER',
    language: 'default',
    passcode: '',
    wrongPins: 0,
    biometricsOn: false,
    supportBiometrics: false,
    autoLogout: false,
    fiatCurrency: 'TWD',
    hideAssets: false,
    hideMicroAssets: false,
    hideSecurityReminder: false,
  },
  favorite: { currencies: '[]' },
  availableCurrencies: { currencies: '[]' },
  notification: { pushToken: '', hasShownPurpose: false },
};

/** Records that hold what the given function says for each field. */
export const chooseFields = (
  choose: (name: RecordName, field: string, standard: unknown) => unknown,
): Records =>
  Object.fromEntries(
    Object.entries(defaults).map(([name, record]) => [
      name,
      Object.fromEntries(
        Object.entries(record).map(([field, standard]) => [
          field,
          choose(name as RecordName, field, standard),
        ]),
      ),
    ]),
  ) as Records;

let records = defaults;
const listeners = new Set<() => void>();

export const getRecords = () => records;

export const getRecord = <Name extends RecordName>(name: Name) => records[name];

export function setRecords(next: Records) {
  records = next;
  listeners.forEach((listener) => listener());
}

/** Lays the given fields over the record. A field given as undefined keeps its value. */
export function updateRecord<Name extends RecordName>(name: Name, fields: Partial<Records[Name]>) {
  const given = Object.entries(fields).filter(([, value]) => value !== undefined);
  setRecords({ ...records, [name]: { ...records[name], ...Object.fromEntries(given) } });
}

export function subscribeToRecords(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** A record that redraws its reader when it changes. */
export const useRecord = <Name extends RecordName>(name: Name) =>
  useSyncExternalStore(subscribeToRecords, () => records[name]);

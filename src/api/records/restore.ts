import { chooseFields, defaults, type RecordName, type Records } from './records';

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isListOfTexts = (value: unknown) =>
  Array.isArray(value) && value.every((item) => typeof item === 'string');

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const DURATIONS = ['DAY', 'WEEK', 'MONTH', 'QUARTER', 'HALF_YEAR', 'YEAR', 'ALL'];

/** Texts that may only hold certain values. */
const CHOICES: Record<string, string[]> = {
  duration: DURATIONS,
  navDuration: DURATIONS,
  language: ['default', 'en', 'zh-TW'],
  fiatCurrency: ['TWD', 'USD'],
};

/** Fields whose default is null, with what else they hold. */
const NULLABLE: Record<string, (value: unknown) => boolean> = {
  isActivated: (value) => typeof value === 'boolean',
  currentTwoFactor: (value) => typeof value === 'string',
  enabledTwoFactors: isListOfTexts,
};

function fits(field: string, value: unknown, standard: unknown) {
  if (standard === null) return value === null || NULLABLE[field]?.(value);
  if (typeof value !== typeof standard) return false;
  if (typeof value === 'number') return Number.isInteger(value) && value >= 0;
  if (field === 'currencies') return isListOfTexts(parse(value as string));
  return CHOICES[field]?.includes(value as string) ?? true;
}

/**
 * The records that a saved entry holds, each laid over its default. Whatever is missing, foreign or of the wrong
 * kind leaves the default; an entry without any record gives `defaults` itself. Early versions of the app kept each
 * record under a key of its own; those win.
 */
export function readEntry(text: string | null): Records {
  const entry = parse(text ?? '');
  const old = isObject(entry) ? entry : {};
  const root = isObject(old.ROOT_QUERY) ? old.ROOT_QUERY : {};
  const savedOf = (name: string) => old[`$ROOT_QUERY.${name}`] ?? root[name];
  if (!Object.keys(defaults).some((name) => isObject(savedOf(name)))) return defaults;
  return chooseFields((name, field, standard) => {
    const saved = savedOf(name);
    const value = isObject(saved) ? saved[field] : undefined;
    return fits(field, value, standard) ? value : standard;
  });
}

/** A token travels in a header, which takes printable ASCII alone: with any other one nobody is signed in. */
export const withUsableToken = (records: Records): Records =>
  /^[!-~]*$/.test(records.auth.accessToken) ? records : { ...records, auth: defaults.auth };

const TYPE_NAMES: Record<RecordName, string> = {
  auth: 'Auth',
  signInInfo: 'SignInInfo',
  preference: 'Preference',
  notification: 'Notification',
  favorite: 'Favorite',
  availableCurrencies: 'AvailableCurrencies',
};

/** The form in which every version of the app has saved its records. */
export function writeEntry(records: Records): string {
  const root = Object.entries(TYPE_NAMES).map(([name, __typename]) => [
    name,
    { __typename, ...records[name as RecordName] },
  ]);
  return JSON.stringify({ ROOT_QUERY: { __typename: 'Query', ...Object.fromEntries(root) } });
}

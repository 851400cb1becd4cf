import { secrets } from '@/app/services/secrets';
import { storage } from '@/app/services/storage';
import { defaults, getRecords, setRecords, subscribeToRecords, type Records } from './records';
import { readEntry, writeEntry } from './restore';

const ENTRY = 'kestrova';
const SAVE_AFTER = 500;

const secretsOf = ({ auth, preference }: Records) => ({
  accessToken: auth.accessToken,
  refreshToken: auth.refreshToken,
  passcode: preference.passcode,
});

const withSecrets = (records: Records, held: ReturnType<typeof secretsOf>): Records => ({
  ...records,
  auth: { ...records.auth, accessToken: held.accessToken, refreshToken: held.refreshToken },
  preference: { ...records.preference, passcode: held.passcode },
});

const none = secretsOf(defaults);
const names = Object.keys(none) as (keyof typeof none)[];

async function writeSecrets(held: typeof none) {
  for (const name of names) await secrets.write(name, held[name]);
}

/**
 * Puts the phone's secrets into the records. The secure storage outlives an uninstalled app, so what it holds beside
 * no entry belongs to nobody. A secret that can't be read leaves the user signed out: with the passcode unknown,
 * nothing may open without it.
 */
async function unseal(records: Records, hasEntry: boolean): Promise<Records> {
  if (!secrets.available) return records;
  if (!hasEntry) {
    await writeSecrets(none).catch(() => {});
    return records;
  }
  try {
    const held = secretsOf(records);
    // An entry of an early version still holds them in the clear; those are the latest.
    for (const name of names) held[name] ||= (await secrets.read(name)) ?? '';
    return withSecrets(records, held);
  } catch {
    return { ...withSecrets(records, none), auth: defaults.auth };
  }
}

const readSaved = async () => storage.read(ENTRY).catch(() => null);

export async function restoreRecords() {
  const text = await readSaved();
  setRecords(await unseal(readEntry(text), text !== null));
}

/** The signed-in state as another tab may have saved it; nothing where there are no other tabs. */
export async function readSavedAuth() {
  return secrets.available ? undefined : readEntry(await readSaved()).auth;
}

async function save() {
  const records = getRecords();
  if (secrets.available) {
    await writeSecrets(secretsOf(records));
    await storage.write(ENTRY, writeEntry(withSecrets(records, none)));
  } else {
    await storage.write(ENTRY, writeEntry(records));
  }
}

/** Saves the records whenever they have come to rest, and follows the other tabs of a web page. */
export function keepRecords() {
  let unsaved: ReturnType<typeof setTimeout> | undefined;
  subscribeToRecords(() => {
    clearTimeout(unsaved);
    unsaved = setTimeout(() => {
      unsaved = undefined;
      save().catch((error: unknown) => console.warn('The records were not saved', error));
    }, SAVE_AFTER);
  });
  storage.onWrittenElsewhere(ENTRY, async () => {
    const text = await readSaved();
    // What was changed here and is about to be saved is later than what the other tab wrote.
    if (unsaved === undefined) setRecords(readEntry(text));
  });
}

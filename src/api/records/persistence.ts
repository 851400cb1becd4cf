import { secrets } from '@/services/secrets';
import { storage } from '@/services/storage';
import {
  chooseFields,
  defaults,
  getRecords,
  setRecords,
  subscribeToRecords,
  type Records,
} from './records';
import { readEntry, withUsableToken, writeEntry } from './restore';
import { setSession } from './session';

const ENTRY = 'kestrova';
const SAVE_AFTER = 500;

/** What the storage holds as far as is known here. Whatever differs from it was changed here since. */
let saved: { text: string | null; records: Records } = { text: null, records: defaults };

const readSaved = async () => storage.read(ENTRY).catch(() => null);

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
 * no readable entry belongs to nobody. A secret that can't be read leaves the user signed out: with the passcode
 * unknown, nothing may open without it.
 */
async function unseal(records: Records): Promise<Records> {
  if (!secrets.available) return records;
  if (records === defaults) {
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

export async function restoreRecords() {
  const text = await readSaved();
  saved = { text, records: withUsableToken(await unseal(readEntry(text))) };
  setRecords(saved.records);
}

/**
 * The tabs of a web page share one entry: what another tab has changed counts here too, save for the fields that were
 * changed here in the meantime.
 */
export async function followOtherTabs() {
  if (secrets.available) return;
  const text = await readSaved();
  if (text === saved.text) return;
  const latest = withUsableToken(readEntry(text));
  const merged = chooseFields((name, field) => {
    const [before, mine, theirs] = [saved.records, getRecords(), latest].map(
      (records) => (records[name] as Record<string, unknown>)[field],
    );
    return mine === before ? theirs : mine;
  });
  saved = { text, records: latest };
  setSession(merged);
}

async function save() {
  await followOtherTabs();
  const records = getRecords();
  if (secrets.available) await writeSecrets(secretsOf(records));
  const text = writeEntry(secrets.available ? withSecrets(records, none) : records);
  // Tabs of two versions write the same records in two forms, and would answer each other for ever.
  if (!secrets.available && text === writeEntry(saved.records)) return;
  await storage.write(ENTRY, text);
  saved = { text, records };
}

let saving: Promise<void> = Promise.resolve();
let isErased = false;

/** One after the other: a slow write must not bring back what a later one removes. */
function trySave() {
  if (isErased) return;
  saving = saving
    .then(save)
    .catch((error: unknown) => console.warn('The records were not saved', error));
}

/**
 * Removes everything that the device has stored, once a save that is under way has ended. What is still in memory isn't
 * saved any more: the app has to start anew.
 */
export function eraseStorage() {
  isErased = true;
  const erasing = saving.then(async () => {
    await writeSecrets(none);
    await storage.clear();
  });
  saving = erasing.catch(() => {
    isErased = false;
  });
  return erasing;
}

/** Saves the records whenever they have come to rest, and follows the other tabs of a web page. */
export function keepRecords() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  subscribeToRecords(() => {
    clearTimeout(timer);
    const { auth, preference } = getRecords();
    // Whoever signs out or guesses a PIN may close the app at once, and of the tokens only the renewed one counts.
    const isUrgent =
      auth.accessToken !== saved.records.auth.accessToken ||
      preference.wrongPins !== saved.records.preference.wrongPins;
    if (isUrgent) trySave();
    else timer = setTimeout(trySave, SAVE_AFTER);
  });
  storage.onWrittenElsewhere(ENTRY, followOtherTabs);
  storage.onLeaving(trySave);
}

import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { BigNumber } from 'kestrova-native-ui';
import { getAuth } from '@/api/records/session';
import { storage } from '@/services/storage';

/**
 * What was sent and has no known end yet. It outlives the app's run and the session, and all tabs of a browser share
 * it; a hash of the account and of what was sent keeps it apart from everything else, and tells nobody anything.
 */
export type Attempt = {
  /** The ids of the newest entries before it was sent; missing where they couldn't be read. */
  known?: string[];
  /** Whether the member has read that nobody knows how it went. */
  isTold: boolean;
  madeAt: number;
};

type Attempts = Record<string, Attempt>;

const ENTRY = 'attempts';

/** In milliseconds. What looks the same a week later is another wish, perhaps of another device. */
const KEPT_FOR = 7 * 24 * 3_600_000;

/** Stands in where nothing can be stored. */
let unsaved: Attempts | undefined;

async function read(): Promise<Attempts> {
  if (unsaved) return unsaved;
  try {
    const attempts = Object.entries<Attempt>(JSON.parse((await storage.read(ENTRY)) ?? '{}'));
    const now = Date.now();
    return Object.fromEntries(
      attempts
        // One of an earlier version has no time, and is taken for a fresh one.
        .map(([key, attempt]) => [key, { ...attempt, madeAt: attempt.madeAt ?? now }] as const)
        .filter(([, { madeAt }]) => now - madeAt < KEPT_FOR),
    );
  } catch {
    return {};
  }
}

let changing: Promise<unknown> = Promise.resolve();

async function write(change: (attempts: Attempts) => Attempts) {
  const attempts = change(await read());
  unsaved = await storage.write(ENTRY, JSON.stringify(attempts)).then(
    () => undefined,
    () => attempts,
  );
}

/** One after the other: a late answer must not bring back what another one has ended. */
function change(to: (attempts: Attempts) => Attempts) {
  const changed = changing.then(() => write(to));
  changing = changed;
  return changed;
}

/** "0.50" is what "0.5" is. */
const inOneSpelling = (_: string, value: unknown) =>
  typeof value === 'string' && /^\d+(\.\d*)?$/.test(value) ? new BigNumber(value).toFixed() : value;

/** The same for the same member and the same thing, however it was typed. */
export const keyOf = (name: string, request: unknown) => {
  const text = JSON.stringify([getAuth().account, name, request], inOneSpelling);
  return bytesToHex(sha256(utf8ToBytes(text.toLowerCase())));
};

export const getAttempt = async (key: string): Promise<Attempt | undefined> => (await read())[key];

export const storeAttempt = (key: string, attempt: Attempt) =>
  change((attempts) => ({ ...attempts, [key]: attempt }));

/** Forgets an attempt. The entry that came of it is never taken for what came of another one. */
export const endAttempt = (key: string, entryId?: string) =>
  change((attempts) => {
    const others = Object.entries(attempts).filter(([other]) => other !== key);
    return Object.fromEntries(
      others.map(([other, attempt]) => [
        other,
        { ...attempt, known: attempt.known?.concat(entryId ?? []) },
      ]),
    );
  });

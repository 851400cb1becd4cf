import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { BigNumber } from 'kestrova-native-ui';
import { getAuth } from '@/api/records/session';
import { storage } from '@/services/storage';

/**
 * A request whose outcome isn't known yet. It is kept across restarts and sign-outs, and shared by all tabs of a
 * browser.
 */
export type Attempt = {
  /** The ids of the newest entries before it was sent; missing where they couldn't be read. */
  known?: string[];
  /** Whether the member has been told that the outcome is unknown. */
  isTold: boolean;
  madeAt: number;
};

type Attempts = Record<string, Attempt>;

const ENTRY = 'attempts';

/** In milliseconds. After a week the same request is a new one, and no retry. */
const KEPT_FOR = 7 * 24 * 3_600_000;

/** Used where nothing can be stored. */
let unsaved: Attempts | undefined;

async function read(): Promise<Attempts> {
  if (unsaved) return unsaved;
  try {
    const attempts = Object.entries<Attempt>(JSON.parse((await storage.read(ENTRY)) ?? '{}'));
    const now = Date.now();
    return Object.fromEntries(
      attempts
        // Earlier versions stored no time: those attempts count as new.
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

/** One after the other: each reads all attempts and writes them back, and would undo a change made meanwhile. */
function change(to: (attempts: Attempts) => Attempts) {
  const changed = changing.then(() => write(to));
  changing = changed;
  return changed;
}

/** "0.50" and "0.5" are the same amount. */
const inOneSpelling = (_: string, value: unknown) =>
  typeof value === 'string' && /^\d+(\.\d*)?$/.test(value) ? new BigNumber(value).toFixed() : value;

/** What isn't known is undefined, which is no JSON: nobody could recognise a request by it. */
export type Json = string | number | boolean | null | Json[] | { [name: string]: Json };

/** The idempotency key: the same for the same member and request, however it was typed. */
export const keyOf = (name: string, request: Json) => {
  const text = JSON.stringify([getAuth().account, name, request], inOneSpelling);
  return bytesToHex(sha256(utf8ToBytes(text.toLowerCase())));
};

export const getAttempt = async (key: string): Promise<Attempt | undefined> => (await read())[key];

export const storeAttempt = (key: string, attempt: Attempt) =>
  change((attempts) => ({ ...attempts, [key]: attempt }));

/** Forgets an attempt. Its entry is never taken for the result of another one. */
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

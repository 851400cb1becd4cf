import type { TypedDocumentNode } from '@apollo/client';
import { Alert, readNumber, type MaybeText } from 'kestrova-native-ui';
import { graphQLClient } from '@/api/client/client';
import { isOutOfReach, isUnknown } from '@/api/client/errors';
import { ifComplete } from '@/api/client/partialResultLink';
import type { Outcome } from '@/api/operations/mutation';
import { getIsAuth, watchSession } from '@/api/records/session';
import { holdPage } from '@/services/holdPage';
import { translate } from '@/services/i18n';
import { endAttempt, getAttempt, keyOf, storeAttempt, type Attempt, type Json } from './attempts';

type Options<Request, Extras extends unknown[], Result, List, Entry> = {
  /**
   * A `mutation`. The request is what the member wants: what, to whom, how much. Sending the same one again is a retry.
   * The extras may differ between retries: a price, a code.
   */
  send: (request: Request, ...extras: Extras) => Promise<Result>;
  /** The newest entries of the list in which the request shows up once it is done. */
  newest: TypedDocumentNode<List, Record<string, never>>;
  /** Best the list itself: a copy of it doesn't know that an entry failed. */
  entriesOf: (data: List) => readonly (Entry | null)[] | null | undefined;
  /**
   * Whether an entry came of the request; undefined if it doesn't tell, and the member has to. It is only asked about
   * entries that weren't there before.
   */
  isOurs: (entry: Entry, request: Request) => boolean | undefined;
  /** Shows that list to the member. */
  openList: () => void;
  /**
   * The server accepts the request once. A retry leads to what came of it, without a question, so an entry has to be
   * unmistakable.
   */
  servesOnce?: boolean;
};

/** What the mutation's own field holds. */
type DataOf<Result> = Result extends { data: infer Data } ? NonNullable<Data[keyof Data]> : never;

/** Addresses, codes and numbers may be written in different ways. */
function isSame(held: MaybeText, wanted: MaybeText) {
  if (!held || !wanted) return held === wanted;
  return held.toLowerCase() === wanted.toLowerCase() || readNumber(held)?.eq(wanted) === true;
}

/** Whether all pairs are equal; undefined if they differ only in what the entry lacks. */
export function matches(...pairs: (readonly [held: MaybeText, wanted: MaybeText])[]) {
  const others = pairs.filter(([held, wanted]) => !isSame(held, wanted));
  if (others.length === 0) return true;
  return others.some(([held]) => (held ?? null) !== null) ? false : undefined;
}

/** The ids of all entries; undefined if one of them isn't known. */
const idsOf = (entries: readonly ({ id: string } | null)[] | undefined) =>
  entries?.includes(null) ? undefined : entries?.flatMap((entry) => entry?.id ?? []);

const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Gives the server time to finish what it was doing when the answer got lost. */
const SETTLING_MS = 2000;

/** An alert closes with the screen that it stands on: the code screen has to be gone first. */
const CLOSING_MS = 300;

async function showUnknown(openList: () => void) {
  await pause(CLOSING_MS);
  const [title, text] = [translate('error:unsettled_title'), translate('error:unsettled_desc')];
  const answers = { yes: translate('error:unsettled_look'), no: translate('close') };
  if (await Alert.ask(title, text, answers)) openList();
}

/** The highlighted button is the safe one: whoever presses it in haste, or closes the question, sends nothing. */
const wantsOnceMore = (isFound: boolean) =>
  Alert.ask(
    translate(isFound ? 'error:settled_title' : 'error:unsettled_title'),
    translate(isFound ? 'error:settled_desc' : 'error:unsettled_again'),
    {
      yes: translate('error:settled_again'),
      no: translate(isFound ? 'error:settled_look' : 'error:unsettled_look'),
      isDestructive: true,
    },
  );

/**
 * The member has been told that the outcome is unknown, or has left. Whoever has signed in since sees nothing of it, and
 * may have similar entries.
 */
const NO_OUTCOME = { error: undefined };

/**
 * Makes mutations idempotent, for whatever moves money. The API takes no idempotency key: a blind retry after a lost
 * answer may pay twice. So each attempt is stored before it is sent, until its outcome is known. When no answer comes,
 * and before a retry, the member's newest entries tell whether it was done; where they can't tell, the member is asked.
 *
 * The returned function takes what to do when the outcome stays unknown (take back what was agreed to), and returns the
 * one that sends. That resolves to the data (the answer, or the entry that was found), to the error of a refusal or,
 * when the outcome is unknown and the member has been told or has left, to neither.
 *
 * `reconcile` only looks for what came of an earlier attempt, for a flow that asks for a code before it sends: it
 * resolves to the entry, or to null if the request can be sent.
 */
export const sendOnce =
  <
    Request extends Json,
    Extras extends unknown[],
    Result extends Outcome<object>,
    List,
    Entry extends { id: string },
  >(
    name: string,
    {
      send,
      newest,
      entriesOf,
      isOurs,
      openList,
      servesOnce,
    }: Options<Request, Extras, Result, List, Entry>,
  ) =>
  (onUnknown?: () => void) => {
    /**
     * The newest entries, with null for each that failed, or undefined if the server answers without them: the request
     * is sent all the same. An error means that the server can't be reached, and nothing is sent.
     */
    async function read(): Promise<Outcome<readonly (Entry | null)[] | undefined>> {
      const query = newest as TypedDocumentNode<List>;
      const { data, error } = await graphQLClient.query({ query, fetchPolicy: 'no-cache' });
      if (error && isOutOfReach(error)) return { error };
      const answer = ifComplete(data);
      const entries = answer && (entriesOf(answer) ?? []);
      return { data: ifComplete(entries)?.filter((entry) => entry !== null) ?? entries };
    }

    /** The entry that came of an attempt, and whether there may be one. */
    function search(request: Request, known?: string[], entries?: readonly (Entry | null)[]) {
      const isNew = ({ id }: Entry) => !known?.includes(id);
      const readable = entries?.filter((entry) => entry !== null);
      const similar = readable?.filter((entry) => isNew(entry) && isOurs(entry, request) !== false);
      return {
        // Without the ids from before the attempt, a similar entry may be older.
        found: known && similar?.find((entry) => isOurs(entry, request)),
        // One that failed may be the one that is looked for.
        mayBeThere: similar?.length !== 0 || readable?.length !== entries?.length,
      };
    }

    async function giveUp(key: string, attempt: Attempt) {
      await storeAttempt(key, { ...attempt, isTold: true });
      onUnknown?.();
      void showUnknown(openList);
      return NO_OUTCOME;
    }

    async function reconcile(request: Request): Promise<Outcome<Entry | null>> {
      const hasLeft = watchSession();
      const key = keyOf(name, request);
      const attempt = await getAttempt(key);
      if (!attempt) return { data: null };
      const { data: entries, error } = await read();
      if (hasLeft()) return NO_OUTCOME;
      if (error) return { error };
      const { found, mayBeThere } = search(request, attempt.known, entries);
      if (found) {
        const isDone = servesOnce || !(await wantsOnceMore(true));
        if (hasLeft()) return NO_OUTCOME;
        await endAttempt(key, found.id);
        return { data: isDone ? found : null };
      }
      // If the app was closed in the middle, the request may still be on its way.
      if (!attempt.isTold) return giveUp(key, attempt);
      if (!mayBeThere || servesOnce) return { data: null };
      const isWanted = await wantsOnceMore(false);
      if (hasLeft()) return NO_OUTCOME;
      if (isWanted) {
        await endAttempt(key);
        return { data: null };
      }
      onUnknown?.();
      openList();
      return NO_OUTCOME;
    }

    async function sendNow(
      request: Request,
      extras: Extras,
      hasLeft: () => boolean,
    ): Promise<Outcome<DataOf<Result> | Entry>> {
      const key = keyOf(name, request);
      const before = await read();
      // Another tab may have signed somebody else in, who would pay for it.
      if (hasLeft()) return NO_OUTCOME;
      if (before.error) return { error: before.error };
      const older = await getAttempt(key);
      const known = older?.known ?? idsOf(before.data);
      const attempt = { known, isTold: false, madeAt: Date.now() };
      await storeAttempt(key, attempt);

      const { data, error } = await send(request, ...extras);
      if (!data && !isUnknown(error)) {
        // This refusal says nothing of an earlier attempt.
        await (older ? storeAttempt(key, older) : endAttempt(key));
        // Whose token has run out is signed out by it, and reads why.
        return hasLeft() && getIsAuth() ? NO_OUTCOME : { error };
      }
      let done: DataOf<Result> | Entry | undefined = data && Object.values(data)[0];
      if (!done && known) {
        await pause(SETTLING_MS);
        const { data: entries } = await read();
        // Another tab may have added the entry of another request meanwhile.
        attempt.known = (await getAttempt(key))?.known ?? known;
        done = search(request, attempt.known, entries).found;
      }
      if (hasLeft()) {
        // The attempt stays: when the member comes back, the next try finds what came of it. What is done isn't on its way.
        if (done) await storeAttempt(key, { ...attempt, isTold: true });
        return NO_OUTCOME;
      }
      if (!done) return giveUp(key, attempt);

      const now = await getAttempt(key);
      await endAttempt(key, (done as { id?: string }).id);
      // Another tab has told the member meanwhile that the outcome is unknown: a retry there has to find the entry.
      if (now?.isTold) await storeAttempt(key, now);
      return { data: done };
    }

    async function sendRequest(
      request: Request,
      ...extras: Extras
    ): Promise<Outcome<DataOf<Result> | Entry>> {
      const hasLeft = watchSession();
      const { data: earlier, error } = await reconcile(request);
      if (earlier) return { data: earlier };
      if (earlier === undefined) return { error };
      const release = holdPage();
      return sendNow(request, extras, hasLeft).finally(release);
    }
    return Object.assign(sendRequest, { reconcile });
  };

import type { TypedDocumentNode } from '@apollo/client';
import { Alert, readNumber } from 'kestrova-native-ui';
import { graphQLClient } from '@/api/client/client';
import { isOutOfReach, isUnknown } from '@/api/client/errors';
import { ifComplete } from '@/api/client/partialResultLink';
import type { Outcome } from '@/api/operations/mutation';
import { holdPage } from '@/services/holdPage';
import { translate } from '@/services/i18n';
import { endAttempt, getAttempt, keyOf, storeAttempt, type Attempt } from './attempts';

type Options<Request, Extras extends unknown[], Result, List, Entry> = {
  /**
   * A `mutation`. First comes what the member wants, as they would say it: what, to whom, how much. Two tries with the
   * same thing are one. Whatever differs between them comes after it: a price, a code.
   */
  send: (request: Request, ...extras: Extras) => Promise<Result>;
  /** The newest entries of the list that shows what was sent, and where they are in the answer. */
  newest: TypedDocumentNode<List, Record<string, never>>;
  entriesOf: (data: List) => readonly (Entry | null)[] | null | undefined;
  /**
   * Whether an entry is what was sent; undefined where it doesn't tell, so that the member has to. Those that were there
   * before don't count.
   */
  isOurs: (entry: Entry, request: Request) => boolean | undefined;
  /** Shows that list to the member. */
  openList: () => void;
  /**
   * The server does it once, and refuses a second time: whoever tries is led to what came of the first time, without a
   * question. That takes an entry that can be only this one.
   */
  servesOnce?: boolean;
};

/** What the mutation's own field holds. */
type DataOf<Result> = Result extends { data: infer Data } ? NonNullable<Data[keyof Data]> : never;

type Text = string | null | undefined;

/** Addresses, codes and numbers may be written in different ways. */
function isSame(held: Text, wanted: Text) {
  if (!held || !wanted) return held === wanted;
  return held.toLowerCase() === wanted.toLowerCase() || readNumber(held)?.eq(wanted) === true;
}

/** Whether an entry holds all that was wanted; undefined where nothing differs, but a part of it is missing. */
export function matches(...pairs: (readonly [held: Text, wanted: Text])[]) {
  const others = pairs.filter(([held, wanted]) => !isSame(held, wanted));
  if (others.length === 0) return true;
  return others.some(([held]) => (held ?? null) !== null) ? false : undefined;
}

const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** For the server to finish what it was doing when the answer got lost. */
const SETTLING_MS = 2000;

/** A question goes with the screen that it was asked on: first the one for the code has to close. */
const CLOSING_MS = 300;

async function tellUnknown(openList: () => void) {
  await pause(CLOSING_MS);
  const [title, text] = [translate('error:unsettled_title'), translate('error:unsettled_desc')];
  const answers = { yes: translate('error:unsettled_look'), no: translate('close') };
  if (await Alert.ask(title, text, answers)) openList();
}

/** What stands out is safe: whoever leaves the question, or answers without reading, sends nothing. */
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
 * Moves money once, however badly the server is reached. A request has no key by which the server would know it again,
 * so a second one would pay a second time. Therefore each attempt is written down before it is sent, and stays until its
 * end is known; when no answer comes, and before the same is sent again, the member's newest entries tell whether it was
 * done. Where they can't tell, the member is asked.
 *
 * A row gives a function that takes what to do when nobody knows (take back what was agreed to), and gives the one that
 * sends. That one ends as a mutation does: with data, which are the answer or the entry that was found, or with the
 * error of a refusal. An ending without either means that nobody knows, and that the member has been told.
 *
 * `reconcile` does only the first half, for a flow that has questions of its own before it sends: it ends with the entry
 * that came of the same earlier, or with null where there is nothing to wait for.
 */
export const sendOnce =
  <
    Request,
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
     * The newest entries, or undefined where the server has answered without them: that holds nothing back. Without any
     * answer it is an error, and nothing is sent, as it wouldn't arrive.
     */
    async function read(): Promise<Outcome<Entry[] | undefined>> {
      const query = newest as TypedDocumentNode<List>;
      const { data, error } = await graphQLClient.query({ query, fetchPolicy: 'no-cache' });
      if (error && isOutOfReach(error)) return { error };
      const answer = ifComplete(data);
      return { data: answer && (entriesOf(answer) ?? []).filter((entry) => entry !== null) };
    }

    /** What came of an attempt, and whether anything may have. */
    function search(request: Request, known?: string[], entries?: Entry[]) {
      const isNew = ({ id }: Entry) => !known?.includes(id);
      const similar = entries?.filter((entry) => isNew(entry) && isOurs(entry, request) !== false);
      return {
        // Without a list from before it, what is there may all be older.
        found: known && similar?.find((entry) => isOurs(entry, request)),
        mayBeThere: similar?.length !== 0,
      };
    }

    async function giveUp(key: string, attempt: Attempt) {
      await storeAttempt(key, { ...attempt, isTold: true });
      onUnknown?.();
      void tellUnknown(openList);
      return { error: undefined };
    }

    async function reconcile(request: Request): Promise<Outcome<Entry | null>> {
      const key = keyOf(name, request);
      const attempt = await getAttempt(key);
      if (!attempt) return { data: null };
      const { data: entries, error } = await read();
      if (error) return { error };
      const { found, mayBeThere } = search(request, attempt.known, entries);
      if (found) {
        const isDone = servesOnce || !(await wantsOnceMore(true));
        await endAttempt(key, found.id);
        return { data: isDone ? found : null };
      }
      // Whoever hasn't been told may have closed the app in the middle: it may still be on its way.
      if (!attempt.isTold) return giveUp(key, attempt);
      if (!mayBeThere || servesOnce) return { data: null };
      if (await wantsOnceMore(false)) {
        await endAttempt(key);
        return { data: null };
      }
      onUnknown?.();
      openList();
      return { error: undefined };
    }

    async function sendNow(
      request: Request,
      extras: Extras,
    ): Promise<Outcome<DataOf<Result> | Entry>> {
      const key = keyOf(name, request);
      const before = await read();
      if (before.error) return { error: before.error };
      const older = await getAttempt(key);
      const known = older?.known ?? before.data?.map(({ id }) => id);
      const attempt = { known, isTold: false, madeAt: Date.now() };
      await storeAttempt(key, attempt);

      const { data, error } = await send(request, ...extras);
      if (!data && !isUnknown(error)) {
        // A refusal says nothing of an older attempt.
        await (older ? storeAttempt(key, older) : endAttempt(key));
        return { error };
      }
      let done: DataOf<Result> | Entry | undefined = data && Object.values(data)[0];
      if (!done && known) {
        await pause(SETTLING_MS);
        const { data: entries } = await read();
        // Another tab has added what came of something else meanwhile.
        attempt.known = (await getAttempt(key))?.known ?? known;
        done = search(request, attempt.known, entries).found;
      }
      if (!done) return giveUp(key, attempt);

      const now = await getAttempt(key);
      await endAttempt(key, (done as { id?: string }).id);
      // Another tab has told the member meanwhile that nobody knows: the next try there has to find the entry.
      if (now?.isTold) await storeAttempt(key, now);
      return { data: done };
    }

    async function sendRequest(
      request: Request,
      ...extras: Extras
    ): Promise<Outcome<DataOf<Result> | Entry>> {
      const { data: earlier, error } = await reconcile(request);
      if (earlier) return { data: earlier };
      if (earlier === undefined) return { error };
      const release = holdPage();
      return sendNow(request, extras).finally(release);
    }
    return Object.assign(sendRequest, { reconcile });
  };

import type { TypedDocumentNode } from '@apollo/client';
import { Alert, readNumber } from 'kestrova-native-ui';
import { graphQLClient } from '@/api/client/client';
import { isUnknown } from '@/api/client/errors';
import { whole } from '@/api/client/gapStep';
import type { Outcome } from '@/api/operations/mutation';
import { holdPage } from '@/services/holdPage';
import { translate } from '@/services/i18n';
import { endAttempt, getAttempt, keyOf, storeAttempt } from './attempts';

type Row<Thing, More extends unknown[], Ending, List, Entry> = {
  /**
   * A `mutation`. First comes what the member wants, as they would say it: what, to whom, how much. Two tries with the
   * same thing are one. Whatever differs between them comes after it: a price, a code.
   */
  send: (thing: Thing, ...more: More) => Promise<Ending>;
  /** The newest entries of the list that shows what was sent, and where they are in the answer. */
  newest: TypedDocumentNode<List, Record<string, never>>;
  entriesOf: (data: List) => readonly (Entry | null)[] | null | undefined;
  /** Whether an entry may be what was sent. Those that were there before don't count. */
  isOurs: (entry: Entry, thing: Thing) => boolean;
  /** Shows that list to the member. */
  openList: () => void;
  /** Nobody can want it a second time: whoever tries is led to what came of the first time. */
  servesOnce?: boolean;
};

/** What the mutation's own field holds. */
type Result<Ending> = Ending extends { data: infer Data } ? NonNullable<Data[keyof Data]> : never;

/** Whether two amounts are the same number, however they are written. */
export const isSameNumber = (one: string | null | undefined, other: string | null | undefined) =>
  readNumber(one ?? '')?.eq(other ?? '') ?? false;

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
const wantsOnceMore = () =>
  Alert.ask(translate('error:settled_title'), translate('error:settled_desc'), {
    yes: translate('error:settled_again'),
    no: translate('error:settled_look'),
    isDestructive: true,
  });

/**
 * Moves money once, however badly the server is reached. A request has no key by which the server would know it again,
 * so a second one would pay a second time. Therefore each attempt is written down before it is sent, and stays until its
 * end is known; when no answer comes, and before the same is sent again, the member's newest entries tell whether it was
 * done.
 *
 * A row gives a function that takes what to do when nobody knows (take back what was agreed to), and gives the one that
 * sends. That one ends as a mutation does: with data, which are the answer or the entry that was found, or with the
 * error of a refusal. An ending without either means that nobody knows, and that the member has been told.
 *
 * `settle` does only the first half, for a flow that has questions of its own before it sends: it ends with the entry
 * that came of the same earlier, or with null where there is nothing to wait for.
 */
export const sendOnce =
  <
    Thing,
    More extends unknown[],
    Ending extends Outcome<object>,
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
    }: Row<Thing, More, Ending, List, Entry>,
  ) =>
  (onUnknown?: () => void) => {
    /** All entries that may be the thing. */
    async function read(thing: Thing): Promise<Outcome<Entry[]>> {
      try {
        const query = newest as TypedDocumentNode<List>;
        const { data, error } = await graphQLClient.query({ query, fetchPolicy: 'no-cache' });
        const answer = whole(data);
        if (!answer) return { error: error ?? new Error('The entries are missing') };
        const entries = entriesOf(answer) ?? [];
        return {
          data: entries.filter((entry): entry is Entry => entry !== null && isOurs(entry, thing)),
        };
      } catch (error) {
        return { error };
      }
    }

    async function giveUp(key: string, known: string[]) {
      await storeAttempt(key, { known, isTold: true });
      onUnknown?.();
      void tellUnknown(openList);
      return { error: undefined };
    }

    async function settle(thing: Thing): Promise<Outcome<Entry | null>> {
      const key = keyOf(name, thing);
      const attempt = await getAttempt(key);
      if (!attempt) return { data: null };
      const { data: entries, error } = await read(thing);
      if (!entries) return { error };
      const found = entries.find(({ id }) => !attempt.known.includes(id));
      if (found) {
        const isDone = servesOnce || !(await wantsOnceMore());
        await endAttempt(key, found.id);
        return { data: isDone ? found : null };
      }
      // Whoever hasn't been told may have closed the app in the middle: it may still be on its way.
      return attempt.isTold ? { data: null } : giveUp(key, attempt.known);
    }

    async function sendNow(thing: Thing, more: More): Promise<Outcome<Result<Ending> | Entry>> {
      const key = keyOf(name, thing);
      const before = await read(thing);
      // What couldn't be found again isn't sent.
      if (!before.data) return before;
      const older = await getAttempt(key);
      const known = older?.known ?? before.data.map(({ id }) => id);
      await storeAttempt(key, { known, isTold: false });

      const { data, error } = await send(thing, ...more);
      if (!data && !isUnknown(error)) {
        // A refusal says nothing of an older attempt.
        await (older ? storeAttempt(key, older) : endAttempt(key));
        return { error };
      }
      let done: Result<Ending> | Entry | undefined = data && Object.values(data)[0];
      if (!done) {
        await pause(SETTLING_MS);
        done = (await read(thing)).data?.find(({ id }) => !known.includes(id));
      }
      if (!done) return giveUp(key, known);

      const now = await getAttempt(key);
      await endAttempt(key, (done as { id?: string }).id);
      // Another tab has told the member meanwhile that nobody knows: the next try there has to find the entry.
      if (now?.isTold) await storeAttempt(key, now);
      return { data: done };
    }

    async function sendThing(
      thing: Thing,
      ...more: More
    ): Promise<Outcome<Result<Ending> | Entry>> {
      const { data: earlier, error } = await settle(thing);
      if (earlier) return { data: earlier };
      if (earlier === undefined) return { error };
      const release = holdPage();
      return sendNow(thing, more).finally(release);
    }
    return Object.assign(sendThing, { settle });
  };

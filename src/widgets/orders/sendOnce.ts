import type { TypedDocumentNode } from '@apollo/client';
import { Alert, readNumber } from 'kestrova-native-ui';
import { useRef } from 'react';
import { graphQLClient } from '@/api/client/client';
import { isUnknown } from '@/api/client/errors';
import type { Outcome } from '@/api/operations/mutation';
import { orNone } from '@/api/operations/orNone';
import { translate } from '@/services/i18n';

type Row<Sent, Ending, List, Entry> = {
  /** A `mutation`. */
  send: (sent: Sent) => Promise<Ending>;
  /** The newest entries of the list that shows what was sent, and where they are in the answer. */
  newest: TypedDocumentNode<List, Record<string, never>>;
  entriesOf: (data: List) => readonly (Entry | null)[] | null | undefined;
  /** Whether an entry is what was sent. Those that were there before are left out already. */
  isOurs: (entry: Entry, sent: Sent) => boolean;
  /** Shows that list to the member. */
  openList: () => void;
};

/** What was sent, and the entries that were there before. */
type Attempt<Sent> = { sent: Sent; known: Set<string> };

/** What the mutation's own field holds. */
type Result<Ending> = Ending extends { data: infer Data } ? NonNullable<Data[keyof Data]> : never;

/** Whether two amounts or prices are the same number, however they are written. */
export const isSameNumber = (one: string | null | undefined, other: string | null | undefined) =>
  readNumber(one ?? '')?.eq(other ?? '') ?? false;

/** For the server to finish what it was doing when the answer got lost. */
const SETTLING_MS = 2000;

async function tellUnknown(openList: () => void) {
  const [title, text] = [translate('error:unsettled_title'), translate('error:unsettled_desc')];
  const answers = { yes: translate('error:unsettled_look'), no: translate('close') };
  if (await Alert.ask(title, text, answers)) openList();
}

/**
 * Moves money once, however badly the server is reached. A request has no key by which the server would know it again,
 * so a second one would pay a second time; when no answer comes, the member's newest entries tell whether it was done.
 *
 * A row makes a hook, and the hook a function that ends as a mutation does: with data, which are the answer or the entry
 * that was found, or with the error of a refusal. An ending without either means that nobody knows, and that the member
 * has been told; `onUnknown` takes back what was agreed to. The next call looks once more before it sends.
 */
export const sendOnce =
  <Sent, Ending extends Outcome<object>, List, Entry extends { id: string }>({
    send,
    newest,
    entriesOf,
    isOurs,
    openList,
  }: Row<Sent, Ending, List, Entry>) =>
  (onUnknown?: () => void) => {
    const lost = useRef<Attempt<Sent>>(undefined);

    async function read(): Promise<Outcome<Entry[]>> {
      try {
        const query = newest as TypedDocumentNode<List>;
        const { data, error } = await graphQLClient.query({ query, fetchPolicy: 'no-cache' });
        const entries = orNone(data && entriesOf(data), [], error);
        if (entries) return { data: entries.filter((entry) => entry !== null) };
        return { error: error ?? new Error('The entries are missing') };
      } catch (error) {
        return { error };
      }
    }

    const find = (entries: Entry[] = [], { sent, known }: Attempt<Sent>) =>
      entries.find((entry) => !known.has(entry.id) && isOurs(entry, sent));

    return async (sent: Sent): Promise<Outcome<Result<Ending> | Entry>> => {
      const before = await read();
      // What couldn't be found again isn't sent.
      if (!before.data) return before;
      const earlier = lost.current && find(before.data, lost.current);
      lost.current = undefined;
      if (earlier) return { data: earlier };

      const { data, error } = await send(sent);
      if (data) return { data: Object.values(data)[0] };
      if (!isUnknown(error)) return { error };

      const attempt = { sent, known: new Set(before.data.map(({ id }) => id)) };
      await new Promise((resolve) => setTimeout(resolve, SETTLING_MS));
      const found = find((await read()).data, attempt);
      if (found) return { data: found };
      lost.current = attempt;
      onUnknown?.();
      // A question goes with the screen that it was asked on: first the one for the code has to close.
      requestAnimationFrame(() => void tellUnknown(openList));
      return { error: undefined };
    };
  };

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { PageInput } from 'kestrova-native-ui';
import { graphQLClient } from '../client/client';
import { ifComplete, type PartialResult } from '../client/partialResultLink';
import { named } from '../graphql';
import { getIsAuth } from '../records/session';

type Paged = OperationVariables & { pageInput?: PageInput | null };

type ListVariables<Variables extends Paged> = Omit<Variables, 'pageInput'>;

/**
 * A paginated list about the signed-in member. The function takes the calling screen's name, which goes in front of the
 * operation's own, and the variables; it returns a function that fetches one page, or throws. Nothing is sent while
 * nobody is signed in.
 */
export const memberPages =
  <Data, Variables extends Paged, Entry>(
    suffix: string,
    document: TypedDocumentNode<Data, Variables>,
    entriesOf: (data: PartialResult<Data>) => readonly (Entry | null)[] | null | undefined,
  ) =>
  (
    caller: string,
    ...[variables]: object extends ListVariables<Variables>
      ? [ListVariables<Variables>?]
      : [ListVariables<Variables>]
  ) =>
  async (pageInput: PageInput): Promise<Entry[]> => {
    if (!getIsAuth()) return [];
    const paged: OperationVariables = { ...variables, pageInput };
    const { data, error } = await graphQLClient.query({
      query: named(document, caller + suffix) as TypedDocumentNode<PartialResult<Data>>,
      variables: paged,
      fetchPolicy: 'no-cache',
    });
    const list = data && entriesOf(data);
    const entries = (list ?? []).filter((entry) => entry !== null);
    // A list isn't empty because all of it failed. Further down that passes as its end: whoever has an old entry that
    // always fails would read an error each time they scroll there.
    const hasNone = entries.length === 0 && pageInput.after === '0';
    if (list === undefined || (hasNone && ifComplete(list) === undefined)) {
      throw error ?? new Error(`${caller}${suffix} brought no list`);
    }
    return entries;
  };

/** One entry of such a list. */
export type EntryOf<Pages extends (...args: never) => (page: PageInput) => Promise<unknown[]>> =
  Awaited<ReturnType<ReturnType<Pages>>>[number];

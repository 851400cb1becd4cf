import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

export type PageInput = { pageSize: string; after: string };

// The footer that goes away after a page makes a list ask for the next one. After an empty page this would never end.
const REST_MS = 1000;

function withoutRepeats<Entry extends object>(entries: Entry[]) {
  const ids = new Set<unknown>();
  return entries.filter((entry) => {
    const id = 'id' in entry ? entry.id : undefined;
    if (id === undefined || id === null) return true;
    return !ids.has(id) && ids.add(id);
  });
}

/** No server gives endless pages. */
const LONGEST_PAGE = 100;

/** `length`: how many entries there are already, for the first page to bring as many. */
const newRun = (length = 0) => ({ length, received: 0, isBusy: false, restsUntil: 0 });

/**
 * A list fetched page by page. A page that fails leaves what is there, with its error beside it; the next scroll to the
 * end asks for it again. Another question, such as a filter, empties the list and begins anew.
 */
export function useInfiniteData<Entry extends object>(
  fetcher: (page: PageInput) => Promise<Entry[]>,
  pageSize = 20,
  question = '',
) {
  const [data, setData] = useState<Entry[]>([]);
  const [loading, setLoading] = useState<'first' | 'more' | undefined>('first');
  const [error, setError] = useState<unknown>();
  const [asked, setAsked] = useState(question);
  if (asked !== question) {
    setAsked(question);
    setData([]);
    setLoading('first');
    setError(undefined);
  }
  const current = useRef(newRun());
  const fetchPage = useRef(fetcher);
  useLayoutEffect(() => {
    fetchPage.current = fetcher;
  });

  async function load(run: ReturnType<typeof newRun>) {
    const isFirst = run.received === 0;
    run.isBusy = true;
    setLoading(isFirst ? 'first' : 'more');
    // A screen that opens also reloads because it gains the focus: one request is enough for both.
    await Promise.resolve();
    if (run !== current.current) return;
    const size = isFirst ? Math.max(pageSize, Math.min(run.length, LONGEST_PAGE)) : pageSize;
    let failure: unknown;
    const page = await fetchPage
      .current({ pageSize: String(size), after: String(run.received) })
      .catch((reason: unknown) => {
        failure = reason;
        return [];
      });
    if (run !== current.current) return;
    run.isBusy = false;
    setError(failure);
    run.received += page.length;
    run.restsUntil = page.length ? 0 : Date.now() + REST_MS;
    // A list that can't be read anew stays as it was.
    if (!failure) setData((entries) => withoutRepeats(isFirst ? page : [...entries, ...page]));
    setLoading(undefined);
  }

  const begin = () => load((current.current = newRun()));

  /** Whoever has scrolled down finds the same place again. */
  function reload() {
    const { received, length } = current.current;
    return load((current.current = newRun(received || length)));
  }

  async function loadMore() {
    const run = current.current;
    if (!run.isBusy && Date.now() >= run.restsUntil) await load(run);
  }

  // Before anything else happens, so that no answer to the last question slips in.
  const start = useEffectEvent(begin);
  useLayoutEffect(() => {
    void start();
  }, [question]);

  return {
    data,
    error,
    loadMore,
    reload,
    isLoadingInitialData: loading === 'first',
    isLoadingMore: loading === 'more',
  };
}

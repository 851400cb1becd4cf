import { act, renderHook } from '@testing-library/react-native';
import { useInfiniteData, type PageInput } from './useInfiniteData';

type Entry = { id?: string | null; name?: string };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A list whose server answers when the test says so. */
async function openList(pageSize?: number) {
  const requests: {
    page: PageInput;
    answer: (entries: Entry[]) => Promise<void>;
    fail: () => Promise<void>;
  }[] = [];
  const fetcher = (page: PageInput) =>
    new Promise<Entry[]>((resolve, reject) => {
      requests.push({
        page,
        answer: (entries) => act(async () => resolve(entries)),
        fail: () => act(async () => reject(new Error('offline'))),
      });
    });
  const { result, rerender } = await renderHook(
    ({ question }: { question: string }) => useInfiniteData(fetcher, pageSize, question),
    { initialProps: { question: 'first' } },
  );
  return {
    requests,
    list: () => result.current,
    ask: (question: string) => rerender({ question }),
    loadMore: () => act(async () => void result.current.loadMore()),
    reload: () => act(async () => void result.current.reload()),
  };
}

const ids = (...names: string[]) => names.map((id) => ({ id }));

test('pages are appended in order, without repeats; entries without an id stay', async () => {
  const { requests, list, loadMore } = await openList(2);
  expect(list()).toMatchObject({ data: [], isLoadingInitialData: true });
  await requests[0]!.answer([{ id: 'a' }, { name: 'x' }, { name: 'y' }]);
  expect(list()).toMatchObject({ isLoadingInitialData: false, isLoadingMore: false });

  await loadMore();
  await loadMore();
  expect(list().isLoadingMore).toBe(true);
  await requests[1]!.answer(ids('a', 'b'));
  expect(list().data).toEqual([{ id: 'a' }, { name: 'x' }, { name: 'y' }, { id: 'b' }]);

  await loadMore();
  expect(requests.map(({ page }) => page)).toEqual([
    { pageSize: '2', after: '0' },
    { pageSize: '2', after: '3' },
    { pageSize: '2', after: '5' },
  ]);
});

test('a page that failed is asked for again, but not in a circle', async () => {
  const { requests, list, loadMore } = await openList();
  await requests[0]!.answer(ids('a'));
  await loadMore();
  await requests[1]!.fail();
  expect(list()).toMatchObject({ data: ids('a'), isLoadingMore: false });

  await loadMore();
  expect(requests).toHaveLength(2);
  jest.advanceTimersByTime(1000);
  await loadMore();
  expect(requests[2]!.page.after).toBe('1');
  await requests[2]!.answer(ids('b'));
  expect(list().data).toEqual(ids('a', 'b'));
});

test('a reload brings back as many entries as there were', async () => {
  const { requests, loadMore, reload } = await openList(2);
  await requests[0]!.answer(ids('a', 'b'));
  await loadMore();
  await requests[1]!.answer(ids('c'));
  await reload();
  await reload();
  expect(requests.at(-1)!.page).toEqual({ pageSize: '3', after: '0' });
});

test('a reload shows the old list until the new one comes, and drops late answers', async () => {
  const { requests, list, loadMore, reload } = await openList();
  await requests[0]!.answer(ids('a'));
  await loadMore();
  await reload();
  expect(list()).toMatchObject({
    data: ids('a'),
    isLoadingInitialData: true,
    isLoadingMore: false,
  });
  await requests[1]!.answer(ids('b'));
  expect(list()).toMatchObject({ data: ids('a'), isLoadingInitialData: true });
  await requests[2]!.answer(ids('c'));
  expect(list()).toMatchObject({ data: ids('c'), isLoadingInitialData: false });
});

test('another question empties the list, and answers to the last one are dropped', async () => {
  const { requests, list, ask, loadMore } = await openList();
  await requests[0]!.answer(ids('a'));
  await loadMore();
  await ask('second');
  expect(list()).toMatchObject({ data: [], isLoadingInitialData: true });
  await requests[1]!.answer(ids('b'));
  expect(list()).toMatchObject({ data: [], isLoadingInitialData: true });
  await requests[2]!.answer(ids('c'));
  expect(list()).toMatchObject({ data: ids('c'), isLoadingInitialData: false });
});

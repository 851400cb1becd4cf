import { serve } from '../client/testServer';

/** What the tabs of one browser share: an entry, and word of its changes. */
function openBrowser() {
  let entry: string | null = null;
  const listeners = new Set<() => void>();

  return function openTab() {
    let hear = () => {};
    const storage = {
      onLeaving: () => {},
      read: async () => entry,
      write: async (_: string, text: string) => {
        if (text === entry) return;
        entry = text;
        listeners.forEach((listener) => listener !== hear && setTimeout(listener));
      },
      onWrittenElsewhere: (_: string, listener: () => void) => {
        hear = listener;
        listeners.add(listener);
      },
    };
    return load(storage);
  };
}

/** The app's core with memory of its own. */
function load<Storage>(storage: Storage) {
  jest.resetModules();
  jest.doMock('@/services/storage', () => ({ storage }));
  jest.doMock('@/services/secrets', () => jest.requireActual('@/services/secrets.web'));
  const { graphQLClient } = require('../client/client') as typeof import('../client/client');
  const { graphql } = require('../graphql') as typeof import('../graphql');
  const { keepRecords, restoreRecords } =
    require('./persistence') as typeof import('./persistence');
  const query = graphql(`
    query Time {
      timestamp
    }
  `);
  return {
    storage,
    ...(require('./records') as typeof import('./records')),
    ...(require('./session') as typeof import('./session')),
    read: () => graphQLClient.query({ query, fetchPolicy: 'no-cache' }),
    start: async () => {
      await restoreRecords();
      keepRecords();
    },
  };
}

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

async function openTwo() {
  const openTab = openBrowser();
  const one = openTab();
  await one.start();
  one.storeAuth({ account: 'a', accessToken: 'old', refreshToken: 'r1' });
  await pass(1000);
  const other = openTab();
  await other.start();
  expect(other.getAccessToken()).toBe('old');
  return [one, other] as const;
}

beforeEach(() => void jest.useFakeTimers());

test('a change in one tab counts in the other, also when both change something at once', async () => {
  const [one, other] = await openTwo();
  one.updateRecord('preference', { hideAssets: true });
  other.updateRecord('preference', { fiatCurrency: 'USD' });
  await pass(2000);
  for (const tab of [one, other]) {
    expect(tab.getRecord('preference')).toMatchObject({ hideAssets: true, fiatCurrency: 'USD' });
  }
});

test('a sign-out in one tab stands, whatever the other one saves meanwhile', async () => {
  const [one, other] = await openTwo();
  const session = other.getSessionNumber();
  other.updateRecord('availableCurrencies', { currencies: '["BTC"]' });
  one.signOut();
  await pass(2000);
  expect([one.getIsAuth(), other.getIsAuth()]).toEqual([false, false]);
  expect(other.getSessionNumber()).toBe(session + 1);
  expect(one.getRecord('availableCurrencies').currencies).toBe('["BTC"]');
});

test('an entry in the form of another version is read, and not answered', async () => {
  const [one] = await openTwo();
  const entry = JSON.parse((await one.storage.read())!);
  Object.assign(entry.ROOT_QUERY.preference, { hideAssets: true, theme: 'dark' });
  await one.storage.write('kestrova', JSON.stringify(entry));
  await pass(2000);
  expect(await one.storage.read()).toContain('dark');
});

test('an expired token ends nothing when another tab has a new one', async () => {
  const [one, other] = await openTwo();
  one.storeAuth({ accessToken: 'new' });
  serve(({ headers }) =>
    headers.authorization === 'Bearer new'
      ? { data: { timestamp: 1 } }
      : { errors: [{ code: 2010, message: 'Expired' }] },
  );
  expect((await other.read()).error).toBeUndefined();
  expect(other.getAccessToken()).toBe('new');
});

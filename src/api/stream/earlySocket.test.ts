/*
 * Runs the real page script in a context of its own, then starts a StreamConnection as the app
 * would, and checks how the two share a socket. Both create their sockets from FakeSocket, so its
 * list shows how many were opened and what each was sent. The script's result passes through
 * globalThis.earlyStream, which is why the order of runScript and startApp is what sets most cases
 * apart.
 */
import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { serve } from '../client/testServer';
import { defaults, type FiatCurrency } from '../records/records';
import { writeEntry } from '../records/restore';
import { INDEX_PRICE_MESSAGE, marketsMessage } from './messages';
import { StreamConnection } from './StreamConnection';
import { FakeSocket } from './testSocket';

const SCRIPT = readFileSync('public/stream.js', 'utf8');
const URL = 'wss://kestrova.example/ws';

type User = { accessToken: string; fiatCurrency: FiatCurrency };
const visitor: User = { accessToken: '', fiatCurrency: 'TWD' };
const inUsd: User = { ...visitor, fiatCurrency: 'USD' };
const member: User = { ...inUsd, accessToken: 'key:secret' };

const sockets = FakeSocket.all;

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, since this is the very array that FakeSocket adds to.
  sockets.length = 0;
  Object.assign(globalThis, { WebSocket: FakeSocket });
  // takeEarlySocket leaves the property behind with undefined in it; delete removes the key as
  // well, so each test begins like a fresh page.
  delete globalThis.earlyStream;
  serve(() => ({ data: { timestamp: 1 } }));
});

/** What the page does on its own, for whoever was there last. */
function runScript({ accessToken, fiatCurrency }: User, dataset = {}) {
  // Written by the app's own writeEntry, so the script is tested against the format that the app
  // really stores.
  const saved = writeEntry({
    ...defaults,
    auth: { ...defaults.auth, accessToken },
    preference: { ...defaults.preference, fiatCurrency },
  });
  // With globalThis as its window, what the script leaves there is found by takeEarlySocket. The
  // dataset plays the attributes of the script's tag.
  runInNewContext(SCRIPT, {
    window: globalThis,
    WebSocket: FakeSocket,
    document: { currentScript: { dataset } },
    localStorage: { getItem: (name: string) => (name === 'kestrova' ? saved : null) },
    location: { origin: 'https://kestrova.example' },
  });
}

/** The app arrives. Answers what it hears, also later. */
function startApp(user: User) {
  const heard: string[] = [];
  // The array goes on filling after startApp has returned, so a test can compare it after later
  // messages.
  const onMessage = (text: string) => heard.push(JSON.parse(text));
  new StreamConnection(URL, user, { onMessage, onOpen() {}, onClose() {} }).connect();
  return heard;
}

const [twd, usd] = [marketsMessage('sub', 'TWD'), marketsMessage('sub', 'USD')];
/**
 * The nonce and the signature are left open. A member's markets come with the filters of this
 * message, so no separate markets message is expected.
 */
const auth = expect.objectContaining({ action: 'auth', filters: ['order', 'pricing.usd'] });

test.each([
  ['a visitor', visitor, [twd, INDEX_PRICE_MESSAGE]],
  ['a visitor in USD', inUsd, [usd, INDEX_PRICE_MESSAGE]],
  ['a member', member, [INDEX_PRICE_MESSAGE, auth]],
])('%s has one socket, on which nothing is asked twice and nothing lost', async (_, user, sent) => {
  runScript(user);
  const [socket] = sockets as [FakeSocket];
  await socket.open();
  await socket.say('before');
  const heard = startApp(user);
  await socket.say('after');
  // What came before the app is handed on first, so the order of arrival is kept.
  expect(heard).toEqual(['before', 'after']);
  expect(sockets.map((each) => each.sent)).toEqual([sent]);
});

test('a socket that opens after the app has come is asked for everything by the app', async () => {
  // The early socket is still connecting here, with readyState 0, which takeEarlySocket accepts as
  // well.
  runScript(visitor);
  startApp(visitor);
  await sockets[0]?.open();
  expect(sockets.map(({ sent }) => sent)).toEqual([[twd, INDEX_PRICE_MESSAGE]]);
});

test.each([
  ['was lost', visitor, {}, () => sockets[0]?.end()],
  ['asked for another currency', inUsd, {}, async () => {}],
  ['asked as a visitor', member, {}, async () => {}],
  ['leads elsewhere', visitor, { address: 'wss://elsewhere.example' }, async () => {}],
])('the app opens its own socket when the early one %s', async (_, user, dataset, happen) => {
  runScript(visitor, dataset);
  await sockets[0]?.open();
  await happen();
  startApp(user);
  // Below 2 a socket is connecting or open. The early one has to be closing or closed, the app's
  // own is still at 0.
  expect(sockets.map(({ readyState }) => readyState < 2)).toEqual([false, true]);
  expect(sockets[1]?.url).toBe(URL);
});

test('a script that comes late opens nothing', () => {
  startApp(visitor);
  runScript(visitor);
  expect(sockets).toHaveLength(1);
});

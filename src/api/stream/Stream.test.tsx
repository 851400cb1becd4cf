import { act, renderHook } from '@testing-library/react-native';
import { showSnackBar } from 'kestrova-native-ui';
import { AppState, type AppStateStatus } from 'react-native';
import { changeLanguage } from '@/services/i18n';
import { serve } from '../client/testServer';
import { defaults, getRecord, setRecords, updateRecord } from '../records/records';
import { signOut, storeAuth } from '../records/session';
import {
  StreamDataProvider,
  useIsRefreshing,
  useStream,
  useStreamPendingOrder,
  useStreamPrice,
} from './StreamProvider';
import { FakeSocket } from './testSocket';

jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  showSnackBar: jest.fn(),
}));

const sockets = FakeSocket.all;
const latest = () => sockets.at(-1)!;

let tellState: (state: AppStateStatus) => void;

beforeAll(() => changeLanguage('en'));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sockets.length = 0;
  Object.assign(globalThis, { WebSocket: FakeSocket });
  setRecords(defaults);
  serve(() => ({ data: { timestamp: 1, me: null } }));
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellState = listener;
    return { remove: () => {} };
  });
});

/** Counts how often each reader is drawn. */
async function show() {
  const draws = { btc: 0, eth: 0 };
  const { result } = await renderHook(
    () => ({
      stream: useStream(),
      order: useStreamPendingOrder(),
      isRefreshing: useIsRefreshing(),
    }),
    {
      wrapper: ({ children }) => (
        <StreamDataProvider>
          <Row currency="BTC" onDraw={() => (draws.btc += 1)} />
          <Row currency="ETH" onDraw={() => (draws.eth += 1)} />
          {children}
        </StreamDataProvider>
      ),
    },
  );
  return { draws, seen: () => result.current };
}

function Row({ currency, onDraw }: { currency: string; onDraw: () => void }) {
  useStreamPrice(currency);
  onDraw();
  return null;
}

const market = (M: string, bid: string, ask = bid) => ({
  M,
  T: 1,
  dc: '0.1',
  pr: {
    bid,
    ask: [
      { type: 'ATM', price: '9' },
      { type: 'TWD_BALANCE', price: ask },
    ],
  },
});
const snapshot = (...pr: unknown[]) => ({ c: 'pricing', e: 'snapshot', pr });
const update = (item: object) => ({ c: 'pricing', e: 'update', ...item });
const order = (e: string, ...o: object[]) => ({ c: 'order', e, o });
const pending = { oi: '7', S: 'pending', T: 5 };

test('a price draws the readers of its market alone, once a frame', async () => {
  const { draws, seen } = await show();
  await latest().open();
  await latest().say(snapshot(market('btctwd', '1000000', '1000001'), market('ethtwd', '5')));
  expect(seen().stream.getPrices().btctwd).toMatchObject({
    avgPrice: '1000001',
    bestBuyPrice: '1000001',
    sellPrice: '1000000',
    currency: 'btc',
  });
  expect(getRecord('availableCurrencies').currencies).toBe('["BTC","ETH"]');

  const before = { ...draws };
  await latest().say(
    update(market('btctwd', '3')),
    update(market('btctwd', '4')),
    update({ ...market('ethtwd', '5'), dc: '0.2' }),
    update(market('ltctwd', '5')),
  );
  expect(draws).toEqual({ btc: before.btc + 1, eth: before.eth });
  expect(seen().stream.getPrices().btctwd?.sellPrice).toBe('4');
  expect(seen().stream.getPrices().ltctwd).toBeUndefined();
});

test.each([
  ['usdttwd', '31.2', '31.251', '31.226'],
  ['usdttwd', '31.2', '0', '31.200'],
  ['usdttwd', '0', '31.2', '31.200'],
  ['usdttwd', '', '0', undefined],
  ['btcusdt', '2', '3', '3'],
  ['usdtusd', '1', '1.0001', '1.0001'],
])('the mean price of %s between %s and %s is %s', async (name, bid, ask, mean) => {
  const { seen } = await show();
  await latest().open();
  await latest().say(snapshot(market(name, bid, ask)));
  expect(seen().stream.getPrices()[name]?.avgPrice).toBe(mean);
});

test('the rate between the fiats reads both ways', async () => {
  const { seen } = await show();
  const rates = () => ['usdtwd', 'twdusd'].map((key) => seen().stream.getFiatRate(key));
  expect(rates()).toEqual([undefined, undefined]);
  await latest().open();
  await latest().say({ c: 'index_price', e: 'snapshot', M: 'usdtwd', p: '32', T: 1 });
  expect(rates()).toEqual(['32', '0.03125']);
});

test.each([
  ['signs out', () => signOut()],
  ['is replaced', () => storeAuth({ account: 'b', accessToken: 'other:secret' })],
])('the pending order follows the stream until its member %s', async (_, leave) => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { seen } = await show();
  const socket = latest();
  await socket.open();
  await socket.say(order('snapshot', pending));
  expect(seen().order).toEqual({ id: '7', status: 'pending', createdAt: 5 });
  await act(() => seen().stream.setPendingOrderStatus('cancelled'));
  expect(seen().order).toEqual({ id: '7', status: 'cancelled', createdAt: 5 });
  await socket.say(order('error', pending));
  expect(seen().order.status).toBe('cancelled');

  await act(() => storeAuth({ accessToken: 'renewed:secret' }));
  expect(seen().order.id).toBe('7');
  await act(() => leave());
  await socket.say(order('update', pending));
  expect(seen().order.id).toBeUndefined();
});

test('who is signed in decides what is said at first', async () => {
  const { seen } = await show();
  await latest().open();
  const channel = (action: string, name: string) =>
    expect.objectContaining({ action, subscriptions: [expect.objectContaining({ market: name })] });
  expect(latest().sent).toEqual([channel('sub', 'all_twd'), channel('sub', 'usdtwd')]);

  await act(() => updateRecord('preference', { fiatCurrency: 'USD' }));
  expect(latest().sent.slice(2)).toEqual([channel('unsub', 'all_twd'), channel('sub', 'all_usd')]);

  await act(() => storeAuth({ accessToken: 'key:secret' }));
  expect(seen().stream.getStatus()).toBe('CLOSING');
  await latest().end();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await latest().open();
  expect(sockets).toHaveLength(2);
  const [, auth] = latest().sent;
  expect(auth).toMatchObject({ action: 'auth', apiKey: 'key', filters: ['order', 'pricing.usd'] });
  expect(JSON.stringify(auth)).not.toContain('secret');
});

test('an authentication is for the socket that asked for it', async () => {
  let tellTime = () => {};
  serve(async ({ name }) => {
    if (name === 'GetTimestamp') await new Promise<void>((resolve) => (tellTime = resolve));
    return { data: { timestamp: 1, me: null } };
  });
  storeAuth({ accessToken: 'key:secret' });
  await show();
  await latest().open();
  await latest().end();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await latest().open();
  const [first, second] = sockets.map(({ sent }) => sent);
  await act(async () => tellTime());
  await latest().say();
  expect([first, second].map((sent) => sent?.map(({ action }) => action))).toEqual([
    ['sub'],
    ['sub', 'auth'],
  ]);
});

test('a lost connection comes back while the app is in use', async () => {
  const { seen } = await show();
  await latest().open();
  await act(() => seen().stream.refresh());
  expect(seen().isRefreshing).toBe(false);

  await latest().end();
  await act(() => seen().stream.refresh());
  expect(seen().isRefreshing).toBe(true);
  await latest().end();
  expect(seen().isRefreshing).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(sockets).toHaveLength(3);

  await latest().end();
  tellState('background');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(sockets).toHaveLength(3);
  tellState('active');
  tellState('active');
  expect(sockets).toHaveLength(4);
});

const refused = (...E: string[]) => ({ e: 'error', co: 3006, T: 9, E });

test.each([
  [refused('No'), 1, 'No'],
  [refused('No', 'INVALID Nonce'), 0, expect.stringMatching(/revert your device time.*, 9\)/)],
  [refused('Invalid nonce', 'No'), 1, 'No'],
])('after %j it signs on anew, and tells the third time', async (message, questions, text) => {
  storeAuth({ accessToken: 'key:secret' });
  const requests = serve(() => ({ data: { timestamp: 1, me: null } }));
  await show();
  const told: number[] = [];
  for (let refusal = 0; refusal < 4; refusal += 1) {
    await latest().open();
    await latest().say(message);
    await latest().end();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    told.push(jest.mocked(showSnackBar).mock.calls.length);
  }
  expect(sockets).toHaveLength(5);
  expect(told).toEqual([0, 0, 1, 1]);
  expect(showSnackBar).toHaveBeenCalledWith(text, { status: 'error' });
  expect(requests.filter(({ name }) => name === 'UserProfileQuery')).toHaveLength(questions);
});

test.each([refused(), { ...refused('Invalid key'), co: 3000 }])(
  '%j is told to nobody, but the token may have run out',
  async (message) => {
    storeAuth({ accessToken: 'key:secret' });
    const requests = serve(() => ({ data: { timestamp: 1, me: null } }));
    const { seen } = await show();
    await latest().open();
    await latest().say(message);
    expect(requests.map(({ name }) => name)).toContain('UserProfileQuery');
    expect(seen().stream.getStatus()).toBe('OPEN');
    expect(showSnackBar).not.toHaveBeenCalled();
  },
);

test('a message that nobody understands stops nothing', async () => {
  const { seen } = await show();
  await latest().open();
  await act(async () => latest().onmessage({ data: '{"c":' }));
  await latest().say(null, 7, {}, { c: 'pricing' }, { c: 'news', pr: [] }, order('snapshot'));
  await latest().say({ c: 'index_price', e: 'snapshot', M: 'usdtwd', p: {} }, update({ M: {} }));
  const odd = [null, { T: 1 }, { M: null }, { M: 5 }, { M: '__proto__' }, { M: 'twd' }];
  await latest().say(snapshot(...odd, { M: 'ethtwd', dc: [], pr: { ask: 5, bid: '' } }));
  await latest().say(snapshot({ M: 'soltwd', pr: { ask: [null], bid: '1e999999999' } }));
  await latest().say(snapshot(market('btctwd', '1')));
  const known = Object.entries(seen().stream.getPrices()).map(([name, { avgPrice }]) => [
    name,
    avgPrice,
  ]);
  expect(known).toEqual([
    ['ethtwd', undefined],
    ['soltwd', undefined],
    ['btctwd', '1'],
  ]);
});

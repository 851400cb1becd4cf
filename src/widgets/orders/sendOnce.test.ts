import { Alert } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { serve } from '@/api/client/testServer';
import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { storeAuth } from '@/api/records/session';
import { storage } from '@/services/storage';
import { endAttempt } from './attempts';
import { matches, sendOnce } from './sendOnce';

const subscribe = mutation(
  '',
  graphql(`
    mutation Subscribe($input: SubscribeLendingInput!) {
      subscribeLending(subscribeLendingInput: $input) {
        id
      }
    }
  `),
);

const openList = jest.fn();

const useSubscribe = sendOnce('subscription', {
  send: (amount: string, subscribeNext: boolean) =>
    subscribe('Subscribe', { input: { id: 'p', amount, subscribeNext } }),
  newest: graphql(`
    query Newest {
      lendingSubscriptions {
        id
        amount
      }
    }
  `),
  entriesOf: (data) => data.lendingSubscriptions,
  isOurs: (entry, amount) => matches([entry.amount, amount]),
  openList,
});

jest.spyOn(console, 'warn').mockReturnValue(undefined);
const ask = jest.spyOn(Alert, 'ask');
const onUnknown = jest.fn();

const DONE = { data: { subscribeLending: { id: 'answered' } } };
const LOST = undefined;

/** A member who has subscribed the same amount before. */
function open() {
  const server = {
    entries: [{ id: 'old', amount: '5' }] as (object | null)[] | null,
    errors: undefined as object[] | undefined,
    /** What comes in place of every answer while the server is out of reach. */
    outage: undefined as { answer: object | undefined } | undefined,
    /** Whether a subscription is taken, and what the app hears of it. */
    takes: true,
    answer: LOST as object | undefined,
    /** Happens while a subscription is under way. */
    sending: () => {},
    take: (id = 'late') => server.entries?.unshift({ id, amount: '5.00' }),
  };
  const requests = serve(({ name }) => {
    const { entries, errors, outage } = server;
    if (outage) return outage.answer;
    if (name === 'Newest') return { data: { lendingSubscriptions: entries }, errors };
    if (server.takes) server.take();
    server.sending();
    return server.answer;
  });
  /** Presses the button of a form that has just been opened. */
  async function press(amount = '5') {
    const outcome = useSubscribe(onUnknown)(amount, false);
    await jest.advanceTimersByTimeAsync(2400);
    return outcome;
  }
  const sent = () => requests.filter(({ name }) => name === 'Subscribe').length;
  return { server, press, sent };
}

beforeEach(async () => {
  await storage.clear();
  jest.useFakeTimers();
  jest.clearAllMocks();
  ask.mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test('what was done although its answer got lost is found', async () => {
  const { press, sent } = open();
  expect(await press()).toMatchObject({ data: { id: 'late' } });
  expect(sent()).toBe(1);
  expect(ask).not.toHaveBeenCalled();
});

test('it is found beside an older entry that fails by now', async () => {
  const { server, press } = open();
  server.sending = () => {
    Object.assign(server, { entries: [server.entries![0], null], errors: UNREADABLE });
  };
  expect(await press()).toMatchObject({ data: { id: 'late' } });
});

test('a fresh form finds what was done late, and only another wish sends the same again', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  expect(await press()).toEqual({ error: undefined });
  expect(onUnknown).toHaveBeenCalledTimes(1);
  expect(openList).toHaveBeenCalledTimes(1);
  server.take();
  server.answer = DONE;

  ask.mockResolvedValue(false);
  expect(await press('5.0')).toMatchObject({ data: { id: 'late' } });
  expect(sent()).toBe(1);
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(ask).toHaveBeenCalledTimes(2);
  expect(sent()).toBe(2);
});

test('nobody pays for what another member has sent', async () => {
  const { press, sent } = open();
  storeAuth({ account: 'a', accessToken: 'a' });
  const ending = press();
  storeAuth({ account: 'b', accessToken: 'b' });
  expect(await ending).toEqual({ error: undefined });
  expect(sent()).toBe(0);
});

test.each([
  ['is done', { answer: DONE }],
  ['got lost', { takes: false }],
  ['is refused', { takes: false, answer: { errors: [{ message: 'No', code: 7001 }] } }],
])('whoever signs in while an order %s sees nothing of it', async (_, how) => {
  const { server, press, sent } = open();
  Object.assign(server, how);
  storeAuth({ account: 'a', accessToken: 'a' });
  server.sending = () => storeAuth({ account: 'b', accessToken: 'b' });
  expect(await press()).toEqual({ error: undefined });
  expect(sent()).toBe(1);
  expect(onUnknown).not.toHaveBeenCalled();
  expect(ask).not.toHaveBeenCalled();
});

test('who comes back finds what was done after somebody else had signed in', async () => {
  const { server, press, sent } = open();
  server.answer = DONE;
  storeAuth({ account: 'a', accessToken: 'a' });
  server.sending = () => storeAuth({ account: 'b', accessToken: 'b' });
  await press();
  server.sending = () => {};
  storeAuth({ account: 'a', accessToken: 'a' });
  ask.mockResolvedValue(false);
  expect(await press()).toMatchObject({ data: { id: 'late' } });
  expect(sent()).toBe(1);
});

test('whoever wants the same once more can have it', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  await press();
  server.take();
  server.answer = DONE;
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(sent()).toBe(2);
});

test('what never arrived is sent again; a refusal in between says nothing of it', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  await press();
  server.answer = { errors: [{ message: 'Wrong Code', code: 7001 }] };
  expect(errorsToMessage((await press()).error)).toBe('Wrong Code');
  server.take();
  ask.mockResolvedValue(false);
  expect(await press()).toMatchObject({ data: { id: 'late' } });
  expect(sent()).toBe(2);
});

test('something else is sent at once, and is never taken for what got lost', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  await press();
  server.answer = DONE;
  expect(await press('7')).toMatchObject({ data: { id: 'answered' } });
  server.take('answered');
  expect(ask).toHaveBeenCalledTimes(1);
  await press();
  expect(sent()).toBe(3);
});

test('who closes the app in the middle is told first that nobody knows', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  void useSubscribe()('5', false);
  await jest.advanceTimersByTimeAsync(100);
  expect(sent()).toBe(1);
  expect(await press()).toEqual({ error: undefined });
  expect(sent()).toBe(1);
  server.answer = DONE;
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
});

test('a refusal is no riddle', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  server.answer = { errors: [{ message: 'Balance Not Enough', code: 7001 }] };
  expect(errorsToMessage((await press()).error)).toBe('Balance Not Enough');
  await press();
  expect(ask).not.toHaveBeenCalled();
  expect(sent()).toBe(2);
});

const UNREADABLE = [{ message: 'Later.', code: 7000 }];

test('a list that can not be read holds nothing back', async () => {
  const { server, press, sent } = open();
  Object.assign(server, { entries: null, errors: UNREADABLE, answer: DONE });
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(sent()).toBe(2);
  expect(ask).not.toHaveBeenCalled();
});

test('what got lost while the list could not be read is sent again only when the member says so', async () => {
  const { server, press, sent } = open();
  const { entries } = server;
  Object.assign(server, { entries: null, errors: UNREADABLE });
  expect(await press()).toEqual({ error: undefined });
  expect(onUnknown).toHaveBeenCalledTimes(1);

  ask.mockResolvedValue(false);
  expect(await press()).toEqual({ error: undefined });
  // What looks the same may be older, or what got lost.
  Object.assign(server, { entries, errors: undefined, answer: DONE });
  expect(await press()).toEqual({ error: undefined });
  expect(sent()).toBe(1);

  ask.mockResolvedValue(true);
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(sent()).toBe(2);
});

test.each([
  ['without a connection', undefined],
  ['while a gateway finds no server', { status: 502 }],
])('%s nothing is sent, and that is certain', async (_, answer) => {
  const { server, press, sent } = open();
  server.outage = { answer };
  expect((await press()).error).toBeInstanceOf(Error);
  expect(sent()).toBe(0);
  server.outage = undefined;
  server.answer = DONE;
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  ['doesn’t say what it is', { id: 'late', amount: null }, undefined],
  ['fails', null, UNREADABLE],
])('an entry that %s leads to a question, never to a receipt', async (_, entry, errors) => {
  const { server, press, sent } = open();
  server.take = () => {
    server.errors = errors;
    return server.entries?.unshift(entry);
  };
  expect(await press()).toEqual({ error: undefined });
  ask.mockResolvedValue(false);
  expect(await press()).toEqual({ error: undefined });
  expect(sent()).toBe(1);
});

test.each([
  ['could not be recognised', { id: 'old', amount: null }, undefined],
  ['failed', null, UNREADABLE],
])('what was there before is not what got lost, though it %s then', async (_, entry, errors) => {
  const { server } = open();
  Object.assign(server, { takes: false, entries: [entry], errors });
  const lost = useSubscribe()('5', false);
  await jest.advanceTimersByTimeAsync(100);
  Object.assign(server, { entries: [{ id: 'old', amount: '5' }], errors: undefined });
  await jest.advanceTimersByTimeAsync(2400);
  expect(await lost).toEqual({ error: undefined });
});

test('what another tab has sent meanwhile is not what got lost', async () => {
  const { server } = open();
  server.takes = false;
  const lost = useSubscribe()('5', false);
  await jest.advanceTimersByTimeAsync(100);
  server.take('other');
  await endAttempt('another thing', 'other');
  await jest.advanceTimersByTimeAsync(2400);
  expect(await lost).toEqual({ error: undefined });
});

test('what looks the same weeks later is not what got lost', async () => {
  const { server, press, sent } = open();
  server.takes = false;
  await press();
  jest.setSystemTime(Date.now() + 8 * 24 * 3_600_000);
  server.take('of another device');
  server.answer = DONE;
  expect(await press()).toMatchObject({ data: { id: 'answered' } });
  expect(ask).toHaveBeenCalledTimes(1);
  expect(sent()).toBe(2);
});

test.each([
  ['5.00', '5', true],
  ['0xAb1C', '0xaB1c', true],
  ['0xAb1C', '0xAb1D', false],
  [null, '5', undefined],
])('an entry of %s where %s was sent: %s', (held, sent, answer) => {
  expect(matches([held, sent])).toBe(answer);
});

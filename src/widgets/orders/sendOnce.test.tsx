import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { serve } from '@/api/client/testServer';
import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { isSameNumber, sendOnce } from './sendOnce';

jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));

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

const useSubscribe = sendOnce({
  send: (amount: string) =>
    subscribe('Subscribe', { input: { id: 'p', amount, subscribeNext: false } }),
  newest: graphql(`
    query Newest {
      lendingSubscriptions {
        id
        amount
      }
    }
  `),
  entriesOf: (data) => data.lendingSubscriptions,
  isOurs: (entry, amount) => isSameNumber(entry.amount, amount),
  openList,
});

jest.spyOn(console, 'warn').mockReturnValue(undefined);
const ask = jest.spyOn(Alert, 'ask').mockResolvedValue(true);
const onUnknown = jest.fn();

const DONE = { data: { subscribeLending: { id: 'new' } } };
const LOST = undefined;

/** A member who has subscribed the same amount before. */
async function open() {
  const server = {
    entries: [{ id: 'old', amount: '5' }] as object[] | null,
    errors: undefined as object[] | undefined,
    /** Whether a subscription is taken, and what the app hears of it. */
    takes: true,
    answer: LOST as object | undefined,
    take: () => server.entries?.unshift({ id: 'new', amount: '5.00' }),
  };
  const requests = serve(({ name }) => {
    const { entries, errors } = server;
    if (name === 'Newest') return { data: { lendingSubscriptions: entries }, errors };
    if (server.takes) server.take();
    return server.answer;
  });
  const { result, unmount } = await renderHook(() => useSubscribe(onUnknown));
  async function press() {
    const ending = result.current('5');
    await act(() => jest.advanceTimersByTimeAsync(2100));
    return ending;
  }
  const sent = () => requests.filter(({ name }) => name === 'Subscribe').length;
  return { server, press, sent, leave: unmount };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('what was done although its answer got lost is found', async () => {
  const { press, sent } = await open();
  expect(await press()).toMatchObject({ data: { id: 'new' } });
  expect(sent()).toBe(1);
  expect(ask).not.toHaveBeenCalled();
});

test('nobody is left to guess: the next press finds what arrived late, and sends nothing', async () => {
  const { server, press, sent } = await open();
  server.takes = false;
  expect(await press()).toEqual({ error: undefined });
  expect(onUnknown).toHaveBeenCalledTimes(1);
  expect(openList).toHaveBeenCalledTimes(1);
  server.take();
  expect(await press()).toMatchObject({ data: { id: 'new' } });
  expect(sent()).toBe(1);
});

test('whoever has gone back meanwhile learns of it, too', async () => {
  const { server, press, leave } = await open();
  server.takes = false;
  const ending = press();
  await leave();
  await ending;
  expect(ask).toHaveBeenCalledTimes(1);
});

test('what never arrived is sent again when the member asks for it', async () => {
  const { server, press, sent } = await open();
  server.takes = false;
  await press();
  server.answer = DONE;
  expect(await press()).toEqual({ data: expect.objectContaining({ id: 'new' }) });
  expect(sent()).toBe(2);
});

test('a refusal is no riddle', async () => {
  const { server, press } = await open();
  server.answer = { errors: [{ message: 'Balance Not Enough', code: 7001 }] };
  expect(errorsToMessage((await press()).error)).toBe('Balance Not Enough');
  expect(ask).not.toHaveBeenCalled();
});

test('nothing is sent that could not be found again', async () => {
  const { server, press, sent } = await open();
  server.entries = null;
  server.errors = [{ message: 'Later.', code: 7000 }];
  expect((await press()).error).toBeDefined();
  expect(sent()).toBe(0);
  // Whoever has none yet may have no list.
  server.errors = undefined;
  server.answer = DONE;
  expect((await press()).data).toBeDefined();
});

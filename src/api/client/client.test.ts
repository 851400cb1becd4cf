import { Alert } from 'kestrova-native-ui';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { graphql } from '../graphql';
import { GET_PUSH_NOTIFICATION_FLAGS } from '../operations/notifications';
import { AvailableFeaturesQuery } from '../profile/operations';
import { signOut, storeAuth } from '../records/session';
import { graphQLClient } from './client';
import { errorsToMessage, isUnknown } from './errors';
import { serve } from './testServer';

const TIME = graphql(`
  query Time {
    timestamp
  }
`);

const PROFILE = graphql(`
  query Profile {
    me {
      simpleUser {
        id
      }
    }
  }
`);

const AGREE = graphql(`
  mutation Agree {
    updateTOU
  }
`);

const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(console, 'warn').mockReturnValue(undefined);
jest.spyOn(console, 'error').mockReturnValue(undefined);

const read = () => graphQLClient.query({ query: TIME, fetchPolicy: 'no-cache' });
const agree = () => graphQLClient.mutate({ mutation: AGREE });
const textOf = ({ error }: { error?: unknown }) => error && errorsToMessage(error);

const NETWORK = 'Unable to connect to server. Please check network connection or try again later.';
const INVALID = 'Invalid parameters, please check again.';

beforeAll(() => changeLanguage('en'));
beforeEach(() => {
  jest.clearAllMocks();
  signOut();
});

const error = (message: string, more: object = {}) => ({ errors: [{ message, ...more }] });
const done = { data: { timestamp: 1, updateTOU: true } };

test.each([
  ['done', done, undefined, undefined],
  ['an answer of null', { data: { timestamp: null, updateTOU: null } }, undefined, NETWORK, true],
  ['an answer of false', { data: { timestamp: 0, updateTOU: false } }, undefined, 'Failed'],
  ['an empty answer', { data: {} }, undefined, NETWORK, true],
  ['an error', error('No', { code: 5010 }), 'No', 'No'],
  ['a value that is none', error('Variable "$a" got invalid value'), INVALID, INVALID],
  ['an internal error', error('Oh', { code: 'INTERNAL_SERVER_ERROR' }), undefined, NETWORK, true],
  ['an internal error inside', error('Oh', { metadata: { code: 14 } }), undefined, NETWORK, true],
  ['an internal error by its text', error('x 13 internal'), undefined, NETWORK, true],
  ['an invalid token', error('Who?', { code: 2008 }), undefined, 'Who?'],
  ['an invalid token of old', error('Who?', { code: 2010 }), 'Who?', 'Who?'],
  ['a failure by status', { status: 502 }, NETWORK, NETWORK, true],
  ['a refusal by status', { status: 429 }, NETWORK, NETWORK],
  ['maintenance by status', { status: 503, ...error('', { code: 9999999 }) }, NETWORK, NETWORK],
  ['no server', undefined, NETWORK, NETWORK, true],
  ['no answer', new Promise<undefined>(() => {}), NETWORK, NETWORK, true],
])('%s', async (_, answer, queryError, mutationError, unknown = false) => {
  jest.useFakeTimers();
  serve(() => answer);
  const answers = Promise.all([read(), agree()]);
  await jest.advanceTimersByTimeAsync(30_000);
  const [query, mutation] = await answers;
  expect([textOf(query), textOf(mutation)]).toEqual([queryError, mutationError]);
  expect(mutation.error !== undefined && isUnknown(mutation.error)).toBe(unknown);
  jest.useRealTimers();
});

const CREATE = graphql(`
  mutation Create($input: SubscribeLendingInput!) {
    subscribeLending(subscribeLendingInput: $input) {
      id
      amount
    }
  }
`);

test.each([
  ['is done with its id', { id: '1', amount: null }, ['amount'], undefined, false],
  ['may be done without an id', { id: null, amount: '5' }, ['id'], 'No', true],
  ['may be done when nothing of it came', null, ['id'], 'No', true],
  ['is refused as a whole', null, [], 'No', false],
])(
  'a mutation that failed inside its answer %s',
  async (_, subscribeLending, field, told, unknown) => {
    serve(() => ({
      data: { subscribeLending },
      ...error('No', { path: ['subscribeLending', ...field] }),
    }));
    const input = { id: 'p', amount: '5', subscribeNext: false };
    const answer = await graphQLClient.mutate({ mutation: CREATE, variables: { input } });
    expect(textOf(answer)).toBe(told);
    expect(answer.error !== undefined && isUnknown(answer.error)).toBe(unknown);
  },
);

test('a query that finds no server is sent three times, a mutation once', async () => {
  jest.useFakeTimers();
  const requests = serve(() => undefined);
  const answers = Promise.all([read(), agree()]);
  await jest.advanceTimersByTimeAsync(30_000);
  await answers;
  expect(requests.map(({ name }) => name).sort()).toEqual(['Agree', 'Time', 'Time', 'Time']);
  jest.useRealTimers();
});

test.each([200, 503])('maintenance told with the status %d covers the app', async (status) => {
  serve(() => ({ status, ...error('Back at 5', { code: 9999999 }) }));
  expect(textOf(await read())).toBeDefined();
  expect(navigate).toHaveBeenCalledWith('MaintenanceModal', { message: 'Back at 5' });
});

test.each([
  [{ incidentId: '7', errorCode: '15' }, [expect.stringContaining('15, id: 7')]],
  [{ incidentId: '7', errorCode: '16' }, [expect.stringContaining("outside of Kestrova's")]],
  [{ incidentId: '', errorCode: '15' }, []],
])('the firewall answers %j, which is told once at most', async (body, told) => {
  jest
    .spyOn(NavigationService, 'getRootState')
    .mockReturnValueOnce(null)
    .mockReturnValue({} as never);
  jest.spyOn(Date, 'now').mockReturnValue(Number(body.errorCode) * 60_000);
  serve(() => ({ status: 403, ...body }));
  await Promise.all([read(), read(), agree()]);
  expect(alert.mock.calls.map(([, message]) => message)).toEqual(told);
  jest.mocked(Date.now).mockRestore();
});

test('a request says who asks, for whom and in which language', async () => {
  const requests = serve(() => done);
  await read();
  storeAuth({ accessToken: 'key:secret' });
  await changeLanguage('zh-TW');
  await graphQLClient.mutate({ mutation: AGREE, context: { endpoint: 'auth' } });
  await graphQLClient.mutate({ mutation: AGREE, context: { endpoint: 'elsewhere' } });
  await changeLanguage('en');
  expect(
    requests.map(({ method, path, headers }) => [
      method,
      path,
      headers['accept-language'],
      headers.authorization,
    ]),
  ).toEqual([
    ['GET', '/graphql', 'en', undefined],
    ['POST', '/private/graphql/auth', 'zh-TW', 'Bearer key:secret'],
    ['POST', '/graphql', 'zh-TW', 'Bearer key:secret'],
  ]);
});

test('a query with a secret doesn’t show it in its address', async () => {
  const requests = serve(() => done);
  const context = { hasSecret: true };
  await graphQLClient.query({ query: TIME, fetchPolicy: 'no-cache', context });
  await graphQLClient.query({ query: GET_PUSH_NOTIFICATION_FLAGS, variables: { pushToken: 'T' } });
  await read();
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'POST', 'GET']);
});

test('a field that fails on the server leaves what is known of it', async () => {
  storeAuth({ account: 'a', accessToken: 'a' });
  const simpleUser = { __typename: 'SimpleUser', id: '1' };
  serve(() => ({ data: { me: { __typename: 'Me', simpleUser } } }));
  const ask = () => graphQLClient.query({ query: PROFILE, fetchPolicy: 'network-only' });
  await ask();
  for (const [path, me] of [
    [['me'], null],
    [['me', 'simpleUser', 'id'], { __typename: 'Me', simpleUser: null }],
  ]) {
    serve(() => ({ data: { me }, ...error('Oh', { code: 'INTERNAL_SERVER_ERROR', path }) }));
    expect((await ask()).data?.me?.simpleUser?.id).toBe('1');
    expect(graphQLClient.readQuery({ query: PROFILE })?.me?.simpleUser?.id).toBe('1');
  }
});

test("a member's answer never reaches the next member", async () => {
  const waiting: (() => void)[] = [];
  serve(async ({ headers }) => {
    await new Promise<void>((resolve) => waiting.push(resolve));
    const simpleUser = { __typename: 'SimpleUser', id: headers.authorization };
    return { data: { me: { __typename: 'Me', simpleUser } } };
  });
  const ask = () => graphQLClient.query({ query: PROFILE, fetchPolicy: 'network-only' });
  const settle = () => new Promise(setImmediate);

  storeAuth({ account: 'a', accessToken: 'a' });
  void ask();
  await settle();
  signOut();
  storeAuth({ account: 'b', accessToken: 'b' });
  const answer = ask();
  for (let round = 0; round < 2; round += 1) {
    await settle();
    waiting.splice(0).forEach((resolve) => resolve());
  }
  expect((await answer).data?.me?.simpleUser?.id).toBe('Bearer b');
  expect(graphQLClient.readQuery({ query: PROFILE })?.me?.simpleUser?.id).toBe('Bearer b');
});

test('an error that names no field takes no list of texts away', async () => {
  const availableFeatures = { __typename: 'Features', available_features: ['a'], status: [] };
  serve(() => ({ data: { availableFeatures }, errors: [{ message: 'Later.' }] }));
  const { data } = await graphQLClient.query({ query: AvailableFeaturesQuery });
  expect(data?.availableFeatures?.available_features).toEqual(['a']);
});

import { showSnackBar } from 'kestrova-native-ui';
import { Platform } from 'react-native';
import { NavigationService } from '@/services/navigation';
import { graphql } from '../graphql';
import { endSession } from '../operations/signOut';
import { updateRecord } from '../records/records';
import { getAuth, signOut, storeAuth } from '../records/session';
import { graphQLClient } from './client';
import { serve } from './testServer';

jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  showSnackBar: jest.fn(),
}));

const TIME = graphql(`
  query Time {
    timestamp
  }
`);

const AGREE = graphql(`
  mutation Agree {
    updateTOU
  }
`);

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(console, 'warn').mockReturnValue(undefined);

const read = () => graphQLClient.query({ query: TIME, fetchPolicy: 'no-cache' });
const agree = () => graphQLClient.mutate({ mutation: AGREE });
const settle = () => new Promise((resolve) => void setTimeout(resolve, 5));

const refusal = (code: number | string, message = 'No') => ({ errors: [{ code, message }] });
const renewed = { data: { renewToken: { accessToken: 'new', refreshToken: 'r2' } } };

type Answers = { old?: () => object; renewToken?: () => object | undefined | Promise<object> };

/** Takes the new token alone. */
const serveNew = ({ old = () => refusal(2010), renewToken = () => renewed }: Answers = {}) =>
  serve(({ name, headers }) => {
    if (name === 'renewToken') return renewToken();
    return headers.authorization === 'Bearer new'
      ? { data: { timestamp: 1, updateTOU: true, signOut: true } }
      : old();
  });

const namesOf = (requests: { name: string }[]) => requests.map(({ name }) => name);

beforeEach(async () => {
  await settle();
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'ios');
  signOut();
  storeAuth({ account: 'a', accessToken: 'old', refreshToken: 'r1' });
});

test('whatever fails for an expired token waits for one renewal and is repeated', async () => {
  const requests = serveNew();
  const answers = await Promise.all([read(), agree(), read()]);
  expect(answers.map(({ error }) => error)).toEqual([undefined, undefined, undefined]);
  expect(getAuth()).toMatchObject({ account: 'a', accessToken: 'new', refreshToken: 'r2' });
  expect(namesOf(requests).filter((name) => name === 'renewToken')).toHaveLength(1);
});

test('when a session has run out, a visitor may still read', async () => {
  serve(({ name, headers }) => {
    if (name === 'renewToken') return refusal(12008);
    return headers.authorization ? refusal(2010) : { data: { timestamp: 1, updateTOU: true } };
  });
  const [{ data }, { error }] = await Promise.all([read(), agree()]);
  expect([data?.timestamp, Boolean(error)]).toEqual([1, true]);
});

test('a token that was replaced while its request was under way ends nothing', async () => {
  const requests = serveNew({
    old: () => {
      storeAuth({ accessToken: 'new' });
      return refusal(2008);
    },
  });
  expect((await agree()).error).toBeUndefined();
  expect(namesOf(requests)).toEqual(['Agree', 'Agree']);
});

test('a mutation that is done is not repeated for a part of its answer', async () => {
  const errors = [{ code: 2010, message: 'No', path: ['updateTOU', 'time'] }];
  const requests = serveNew({ old: () => ({ data: { updateTOU: true }, errors }) });
  await agree();
  expect(namesOf(requests)).toEqual(['Agree']);
});

test.each([
  ['refuses it', () => refusal(12008, 'Sign in again'), 'Sign in again'],
  ['knows no such token', () => refusal(2008), undefined],
])('the session ends when the server %s', async (_, renewToken, told) => {
  serveNew({ renewToken });
  const answers = await Promise.all([read(), agree()]);
  await settle();
  expect(answers.map(({ error }) => Boolean(error))).toEqual([true, true]);
  expect(getAuth().accessToken).toBe('');
  expect(navigate.mock.calls).toEqual([['SignInModal', { screen: 'SignIn' }]]);
  expect(jest.mocked(showSnackBar).mock.calls.map(([text]) => text)).toEqual(told ? [told] : []);
});

test.each([
  ['fails', () => refusal('INTERNAL_SERVER_ERROR')],
  ['gives none', () => ({ data: { renewToken: null } })],
  ['is out of reach', () => undefined],
])('the session outlives a server that %s', async (_, renewToken) => {
  serveNew({ renewToken });
  const answers = await Promise.all([read(), agree()]);
  await settle();
  expect(answers.map(({ error }) => Boolean(error))).toEqual([true, true]);
  expect(getAuth()).toMatchObject({ accessToken: 'old', refreshToken: 'r1' });
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  ['an invalid token', 2008, {}, false],
  ['a device that is not confirmed', 162, {}, true],
  ['an expired token of somebody who wants to be signed out', 2010, { autoLogout: true }, true],
  ['an expired token in a browser', 2010, {}, true],
])('%s is not renewed', async (name, code, preference, isTold) => {
  if (name.endsWith('browser')) jest.replaceProperty(Platform, 'OS', 'web');
  updateRecord('preference', preference);
  const requests = serveNew({ old: () => refusal(code) });
  const [{ error }] = await Promise.all([read(), agree()]);
  await settle();
  expect(Boolean(error)).toBe(isTold);
  expect(getAuth().accessToken).toBe('');
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(namesOf(requests)).not.toContain('renewToken');
});

test.each([
  ['signs out', () => signOut(), ''],
  ['is somebody else', () => storeAuth({ account: 'b', accessToken: 'b', refreshToken: 'b' }), 'b'],
])(
  'whoever %s during a renewal stays so, and nothing is done for them',
  async (_, leave, token) => {
    const requests = serveNew({
      renewToken: async () => {
        leave();
        return renewed;
      },
    });
    expect((await agree()).error).toBeDefined();
    expect(getAuth().accessToken).toBe(token);
    expect(namesOf(requests)).toEqual(['Agree', 'renewToken']);
  },
);

const signInOther = () => storeAuth({ account: 'b', accessToken: 'b', refreshToken: 'b' });

test('what is refused after somebody else has signed in is not done for them', async () => {
  const requests = serveNew({
    old: () => {
      signInOther();
      return refusal(2010);
    },
  });
  expect((await agree()).error).toBeDefined();
  expect(namesOf(requests)).toEqual(['Agree']);
});

const tokensOf = (requests: ReturnType<typeof serve>) =>
  requests
    .filter(({ name }) => name === 'Profile_SignOut')
    .map(({ headers }) => headers.authorization);

test('signing out carries the token that it ends, and touches nobody who comes next', async () => {
  const requests = serveNew();
  storeAuth({ accessToken: 'latest' });
  endSession('Profile');
  signInOther();
  await settle();
  expect(new Set(tokensOf(requests))).toEqual(new Set(['Bearer latest']));
  expect(getAuth().accessToken).toBe('b');
});

test('who signs out during a renewal ends the session that comes of it', async () => {
  const requests = serveNew({
    renewToken: async () => {
      endSession('Profile');
      return renewed;
    },
  });
  await agree();
  await settle();
  expect(tokensOf(requests)).toEqual(['Bearer new']);
  expect(getAuth().accessToken).toBe('');
});

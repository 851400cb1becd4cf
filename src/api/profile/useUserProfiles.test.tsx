import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { print } from 'graphql';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { cache } from '../client/cache';
import { defaultOptions } from '../client/client';
import { partialResultLink } from '../client/partialResultLink';
import { defaults, setRecords } from '../records/records';
import { signOut, storeAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './operations';
import type { Part } from './member';
import { profileChangeLink } from './profileChangeLink';
import { useProfile, useUserProfilesCache } from './useUserProfiles';

jest.mock('@/services/analytics', () => ({ Analytics: { identify: () => {} } }));
jest.mock('@/services/errorReports', () => ({ setReportedUser: () => {} }));

const requests: {
  answer: (email: string) => Promise<void>;
  lack: (field: string) => Promise<void>;
  refuse: () => Promise<void>;
  fail: () => Promise<void>;
}[] = [];

const DOCUMENT = print(SIMPLE_USER_QUERY);

const noneOf = (names: Iterable<RegExpExecArray>) =>
  Object.fromEntries([...names].map(([, name]) => [name, null]));

const [, kyc = ''] = /kyc {([^}]*)/.exec(DOCUMENT) ?? [];

const profile = (email: string) => ({
  me: {
    __typename: 'Me',
    simpleUser: {
      ...noneOf(DOCUMENT.matchAll(/^ {6}(\w+)/gm)),
      kyc: noneOf(kyc.matchAll(/(\w+)/g)),
      __typename: 'SimpleUser',
      id: email,
      email,
    },
  },
});

const client = new ApolloClient({
  cache,
  link: ApolloLink.from([
    profileChangeLink,
    partialResultLink,
    new ApolloLink(
      () =>
        new Observable((observer) => {
          const end = (result: ApolloLink.Result) =>
            act(async () => {
              observer.next(result);
              observer.complete();
              await new Promise((resolve) => void setTimeout(resolve, 5));
            });
          requests.push({
            answer: (email) => end({ data: profile(email) }),
            lack: (field) =>
              end({
                data: profile('a@example.com'),
                errors: [{ message: 'No', path: ['me', 'simpleUser', ...field.split('.')] }],
              }),
            refuse: () =>
              end({
                data: { me: { __typename: 'Me', simpleUser: null } },
                errors: [{ message: 'No', path: ['me', 'simpleUser'] }],
              }),
            fail: () => act(async () => observer.error(new Error('offline'))),
          });
        }),
    ),
  ]),
  defaultOptions,
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const show = async (needs: readonly Part[] = []) => {
  /** What was drawn, also for a moment: the address, or why there is none. */
  const drawn: unknown[] = [];
  const { result } = await renderHook(
    () => {
      const own = useProfile({ skipCache: true, needs });
      drawn.push(own.data?.user.email ?? (own.loading ? 'loading' : 'failed'));
      return { own, cached: useUserProfilesCache() };
    },
    { wrapper },
  );
  return {
    refetch: () => act(async () => void result.current.own.refetch()),
    drawn: () => drawn.splice(0).filter((state, index, all) => state !== all[index - 1]),
    cached: () => result.current.cached.data.user.email,
    error: () => result.current.own.error?.message,
  };
};

beforeEach(async () => {
  requests.length = 0;
  setRecords(defaults);
  await client.clearStore();
});

test('the profile is asked for once, shown everywhere and gone with its member', async () => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { drawn, cached, refetch } = await show();
  await requests[0]!.answer('a@example.com');
  expect(drawn()).toEqual(['loading', 'a@example.com']);
  await refetch();
  await requests[1]!.answer('b@example.com');
  expect(drawn()).toEqual(['a@example.com', 'b@example.com']);
  expect(cached()).toBe('b@example.com');
  await act(async () => signOut());
  expect([drawn().at(-1), cached()]).toEqual(['loading', '']);
  expect(requests).toHaveLength(2);
});

test.each([
  ['is out of reach', 'fail'],
  ['refuses to tell', 'refuse'],
] as const)('what is known of a member stays when the server %s', async (_, end) => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  client.writeQuery({ query: SIMPLE_USER_QUERY, data: profile('a@example.com') });
  const { drawn, cached, refetch } = await show();
  await requests[0]![end]();
  expect(drawn()).toEqual(['loading', 'a@example.com']);
  await refetch();
  await requests[1]![end]();
  expect(drawn()).toEqual(['a@example.com']);
  expect(cached()).toBe('a@example.com');
});

test('a profile that was refused is asked for again', async () => {
  jest.spyOn(console, 'warn').mockReturnValueOnce(undefined);
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { drawn, refetch } = await show();
  await requests[0]!.refuse();
  expect(drawn()).toEqual(['loading', 'failed']);
  await refetch();
  await requests[1]!.answer('a@example.com');
  expect(drawn()).toEqual(['loading', 'a@example.com']);
});

test.each([
  ['avatarUrl', [], ['loading', 'a@example.com']],
  ['usdBankAccount', [], ['loading', 'a@example.com']],
  ['usdBankAccount', ['invoice'], ['loading', 'a@example.com']],
  ['usdBankAccount', ['invoice', 'usdBankAccount'], ['loading', 'failed']],
  ['kyc.photoIdApproved', [], ['loading', 'a@example.com']],
  ['kyc.photoIdApproved', ['kyc'], ['loading', 'failed']],
  ['accountLevel', [], ['loading', 'failed']],
] as const)('a profile without %s, of which %j is needed', async (field, needs, expected) => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { drawn, error } = await show(needs);
  await requests[0]!.lack(field);
  expect(drawn()).toEqual(expected);
  expect(error()).toBe(expected[1] === 'failed' ? 'No' : undefined);
});

test.each([
  ['begins to fail', 'lack', false, []],
  ['fails after a change', 'lack', true, ['failed', 'loading']],
  ['isn’t told with all others after a change', 'refuse', true, ['failed', 'loading']],
  ['gets no answer after a change', 'fail', true, ['failed', 'loading']],
] as const)('a part that %s', async (_, end, hasProfileChanged, expected) => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { drawn } = await show(['kyc']);
  await requests[0]!.answer('a@example.com');
  expect(drawn()).toEqual(['loading', 'a@example.com']);
  void client.query({
    query: SIMPLE_USER_QUERY,
    fetchPolicy: 'network-only',
    context: { hasProfileChanged },
  });
  await requests[1]![end]('kyc');
  expect(drawn()).toEqual(expected);
});

test('nobody is asked about a visitor', async () => {
  const { cached } = await show();
  expect(cached()).toBe('');
  expect(requests).toHaveLength(0);
});

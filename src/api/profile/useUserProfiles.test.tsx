import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { print } from 'graphql';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { cache } from '../client/cache';
import { defaults, setRecords } from '../records/records';
import { signOut, storeAuth } from '../records/session';
import { SIMPLE_USER_QUERY } from './documents';
import { useUserProfiles, useUserProfilesCache } from './useUserProfiles';

jest.mock('@/services/analytics', () => ({ Analytics: { identify: () => {} } }));
jest.mock('@/services/errorReports', () => ({ setReportedUser: () => {} }));

const requests: { answer: (email: string) => Promise<void>; fail: () => Promise<void> }[] = [];

const FIELDS = [...print(SIMPLE_USER_QUERY).matchAll(/^ {6}(\w+)/gm)].map(([, name]) => [
  name,
  null,
]);

const profile = (email: string) => ({
  me: {
    simpleUser: { ...Object.fromEntries(FIELDS), __typename: 'SimpleUser', id: email, email },
  },
});

const client = new ApolloClient({
  cache,
  link: new ApolloLink(
    () =>
      new Observable((observer) => {
        requests.push({
          answer: (email) =>
            act(async () => {
              observer.next({ data: profile(email) });
              observer.complete();
              await new Promise((resolve) => void setTimeout(resolve, 5));
            }),
          fail: () => act(async () => observer.error(new Error('offline'))),
        });
      }),
  ),
  defaultOptions: {
    query: { errorPolicy: 'all' },
    watchQuery: { errorPolicy: 'all' },
    mutate: { errorPolicy: 'all' },
  },
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const show = async () => {
  const { result } = await renderHook(
    () => ({ own: useUserProfiles(), cached: useUserProfilesCache() }),
    { wrapper },
  );
  return {
    refetch: () => act(async () => result.current.own.refetch()),
    seen: () => {
      const { own, cached } = result.current;
      return [own.data.user.email, own.loading, cached.data.user.email, cached.loading];
    },
  };
};

beforeEach(async () => {
  requests.length = 0;
  setRecords(defaults);
  await client.clearStore();
});

test('the profile is asked for once, shown everywhere and gone with its member', async () => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  const { seen, refetch } = await show();
  expect(seen()).toEqual(['', true, '', true]);
  await requests[0]!.answer('a@example.com');
  expect(seen()).toEqual(['a@example.com', false, 'a@example.com', false]);
  await refetch();
  expect(seen()).toEqual(['a@example.com', false, 'a@example.com', false]);
  await requests[1]!.answer('b@example.com');
  expect(seen()).toEqual(['b@example.com', false, 'b@example.com', false]);
  await act(async () => signOut());
  expect(seen()).toEqual(['', false, '', true]);
  await refetch();
  expect(requests).toHaveLength(2);
});

test('a known profile shows at once, and stays when the server is out of reach', async () => {
  storeAuth({ account: 'a', accessToken: 'key:secret' });
  client.writeQuery({ query: SIMPLE_USER_QUERY, data: profile('a@example.com') });
  const { seen } = await show();
  expect(seen()).toEqual(['a@example.com', true, 'a@example.com', false]);
  await requests[0]!.fail();
  expect(seen()).toEqual(['a@example.com', false, 'a@example.com', false]);
});

test('nobody is asked about a visitor', async () => {
  const { seen } = await show();
  expect(seen()).toEqual(['', false, '', true]);
  expect(requests).toHaveLength(0);
});

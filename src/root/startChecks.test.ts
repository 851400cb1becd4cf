import { act, renderHook } from '@testing-library/react-native';
import { serve } from '@/api/client/testServer';
import { getAuth, signOut, storeAuth } from '@/api/records/session';
import { openTermsOfUse } from './prompts';
import { showForceUpdateAlert } from '@/device/updates/store';
import { useStartChecks } from './startChecks';

jest.mock('expo-constants', () => ({ expoConfig: { version: '4.2.0' } }));
jest.mock('./prompts', () => ({ openTermsOfUse: jest.fn() }));
jest.mock('@/device/updates/store', () => ({ showForceUpdateAlert: jest.fn() }));

const settle = () => act(() => new Promise<void>((resolve) => void setTimeout(resolve, 10)));
const start = async () => {
  await renderHook(useStartChecks);
  await settle();
};

const user = (more: object) => ({
  data: { me: { __typename: 'Me', simpleUser: { __typename: 'SimpleUser', id: '1', ...more } } },
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  signOut();
});

test.each([
  ['4.2.1', 1],
  ['4.2.0', 0],
  [null, 0],
])('a minimum version of %s asks %d times to update', async (minimum, times) => {
  serve(({ name }) =>
    name === 'App_Minimum_Version'
      ? { data: { appVersion: { __typename: 'AppVersion', minimum } } }
      : { status: 502 },
  );
  await start();
  expect(showForceUpdateAlert).toHaveBeenCalledTimes(times);
});

test.each([
  [false, 1],
  [true, 0],
  [null, 0],
])('terms agreed to: %s opens the terms %d times', async (isLatestTOUAgreed, times) => {
  storeAuth({ account: 'a', accessToken: 'a' });
  serve(() => user({ isActivated: true, isLatestTOUAgreed }));
  await start();
  expect(getAuth()).toMatchObject({ account: 'a', accessToken: 'a', isActivated: true });
  expect(openTermsOfUse).toHaveBeenCalledTimes(times);
});

test('a visitor has no profile to ask for', async () => {
  const requests = serve(() => ({ status: 502 }));
  await start();
  expect(requests.map(({ name }) => name).sort()).toEqual([
    'App_Minimum_Version',
    'Available_Features',
  ]);
});

test('a profile that was asked for under another token is dropped', async () => {
  storeAuth({ account: 'a', accessToken: 'a' });
  let answer = () => {};
  serve(async ({ name, headers }) => {
    if (name !== 'UserProfileQuery') return { status: 502 };
    if (headers.authorization === 'Bearer a')
      await new Promise<void>((resolve) => (answer = resolve));
    return user({ isActivated: headers.authorization === 'Bearer a', isLatestTOUAgreed: true });
  });
  await start();
  await act(() => storeAuth({ account: 'b', accessToken: 'b' }));
  answer();
  await settle();
  expect(getAuth()).toMatchObject({ account: 'b', isActivated: false });
});

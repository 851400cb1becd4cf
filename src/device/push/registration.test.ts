import {
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-notifications';
import { graphQLClient } from '@/api/client/client';
import { updateRecord } from '@/api/records/records';
import { captureError } from '@/services/errorReports';
import { getPushTokenCache, setupPushNotifications, updatePushNotifications } from './registration';

jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  getExpoPushTokenAsync: jest.fn(async () => ({ data: 'new' })),
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));
jest.mock('@/services/errorReports', () => ({ captureError: jest.fn() }));
jest.mock('@/api/client/client', () => ({ graphQLClient: { mutate: jest.fn() } }));

const mutate = jest.mocked(graphQLClient.mutate);
const permit = (granted: boolean) =>
  jest.mocked(getPermissionsAsync).mockResolvedValue({ granted } as never);

beforeEach(() => {
  jest.clearAllMocks();
  permit(true);
  mutate.mockResolvedValue({ data: { updatePushToken: true } });
});

test.each([
  ['', false, { pushToken: 'new', oldPushToken: '' }],
  ['old', false, { pushToken: 'new', oldPushToken: 'old' }],
  ['new', false, undefined],
  ['new', true, { pushToken: 'new', oldPushToken: 'new' }],
])('with %j known and force %s the server is told %j', async (known, force, variables) => {
  updateRecord('notification', { pushToken: known });
  await updatePushNotifications({ force });
  expect(mutate.mock.calls.map(([options]) => options.variables)).toEqual(
    variables ? [variables] : [],
  );
  expect(getPushTokenCache()).toBe('new');
});

test('a token that did not reach the server is told again the next time', async () => {
  updateRecord('notification', { pushToken: 'old' });
  mutate.mockResolvedValueOnce({ data: undefined, error: new Error('Refused') });
  await updatePushNotifications();
  mutate.mockRejectedValueOnce(new Error('Network request failed'));
  await updatePushNotifications();
  expect(getPushTokenCache()).toBe('old');
  expect(captureError).toHaveBeenCalledTimes(2);

  await updatePushNotifications();
  expect(getPushTokenCache()).toBe('new');
});

test('a new member whom the server did not hear of is told by the next refresh, and once', async () => {
  updateRecord('notification', { pushToken: 'new' });
  mutate.mockRejectedValueOnce(new Error('Network request failed'));
  await updatePushNotifications({ force: true });
  await updatePushNotifications();
  await updatePushNotifications();
  expect(mutate).toHaveBeenCalledTimes(2);
});

test('the set-up asks for the permission and registers at once when it is given', async () => {
  permit(false);
  await setupPushNotifications();
  expect(requestPermissionsAsync).toHaveBeenCalled();
  expect(getExpoPushTokenAsync).not.toHaveBeenCalled();

  jest.mocked(requestPermissionsAsync).mockImplementation(async () => {
    permit(true);
    return {} as never;
  });
  await setupPushNotifications();
  expect(mutate.mock.calls.map(([options]) => options.variables)).toEqual([{ pushToken: 'new' }]);
});

test('the set-up tells of a member who signed in before it, and no refresh does so again', async () => {
  permit(false);
  await updatePushNotifications({ force: true });
  permit(true);
  await setupPushNotifications();
  await updatePushNotifications();
  expect(mutate).toHaveBeenCalledTimes(1);
});

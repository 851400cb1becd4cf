import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { updateRecord } from '@/api/records/records';
import type { StreamPendingOrder } from '@/api/stream/Stream';
import { Value } from '@/api/stream/Value';
import { changeLanguage } from '@/services/i18n';
import { PendingOrderReceipt } from './PendingOrderReceipt';

const mockOrder = new Value<StreamPendingOrder>({});
const mockSetStatus = jest.fn();
jest.mock('@/api/stream/StreamProvider', () => ({
  useStream: () => ({ setPendingOrderStatus: mockSetStatus }),
  useStreamPendingOrder: () => mockOrder.get(),
}));
jest.mock('@/api/client/client', () => ({ graphQLClient: { query: jest.fn() } }));
jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));

const NOW = Date.UTC(2026, 0, 1);
let enterForeground: () => void;

beforeAll(() => changeLanguage('en'));
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  mockSetStatus.mockClear();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    enterForeground = () => {
      listener('background');
      listener('active');
    };
    return { remove: jest.fn() };
  });
  updateRecord('auth', { accessToken: 'token' });
});
afterEach(() => jest.useRealTimers());

const open = (secondsAgo: number) => {
  mockOrder.set({ id: 'a', status: 'pending', createdAt: NOW - secondsAgo * 1000 });
  return render(<PendingOrderReceipt />);
};

test('counts down to the last second, and tells that the time is up', async () => {
  await open(598);
  expect(screen.getByText('00:02')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.getByText('00:00')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Expired')).toBeTruthy();
});

test('goes with the member', async () => {
  await open(0);
  await act(async () => updateRecord('auth', { accessToken: '' }));
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['CANCELLED', [['cancelled']]],
  ['PENDING', []],
  [undefined, []],
])('back in the foreground, the server says %s', async (status, told) => {
  const answer = status
    ? Promise.resolve({ data: { me: { order: { id: 'a', status } } } })
    : Promise.reject(new Error('offline'));
  jest.mocked(graphQLClient.query).mockReturnValue(answer);
  await open(0);
  await act(async () => enterForeground());
  expect(mockSetStatus.mock.calls).toEqual(told);
});

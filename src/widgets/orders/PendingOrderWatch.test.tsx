import { act, render } from '@testing-library/react-native';
import type { StreamPendingOrder } from '@/api/stream/Stream';
import { Value } from '@/api/stream/Value';
import { openOrderReceipt } from './openOrderReceipt';
import { PendingOrderWatch } from './PendingOrderWatch';

const mockOrder = new Value<StreamPendingOrder>({});
jest.mock('@/api/stream/StreamProvider', () => ({
  useStream: () => ({ pendingBuyOrder: mockOrder }),
}));
jest.mock('./openOrderReceipt', () => ({ openOrderReceipt: jest.fn() }));

const told = (id: string, status: string) => ({ id, status });
const NO_ORDER = {};

test.each([
  ['is paid', [told('a', 'pending'), told('a', 'final'), told('a', 'settled')], ['a']],
  ['is discarded', [told('a', 'pending'), told('a', 'pending'), told('a', 'cancelled')], ['a']],
  ['is first seen as paid', [told('a', 'final'), told('a', 'settled')], []],
  ['goes without a word', [told('a', 'pending'), NO_ORDER, told('a', 'final')], []],
  ['follows another', [told('a', 'pending'), told('b', 'pending'), told('b', 'final')], ['b']],
])('an order that %s opens the receipts %j', async (_, orders, receipts) => {
  mockOrder.set(NO_ORDER);
  jest.mocked(openOrderReceipt).mockClear();
  const { unmount } = await render(<PendingOrderWatch />);
  for (const order of orders) await act(async () => mockOrder.set(order));
  expect(jest.mocked(openOrderReceipt).mock.calls.flat()).toEqual(receipts);
  await unmount();
});

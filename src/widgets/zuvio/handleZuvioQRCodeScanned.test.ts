import { showSnackBar } from 'kestrova-native-ui';
import { serve } from '@/api/client/testServer';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { handleZuvioQRCodeScanned } from './handleZuvioQRCodeScanned';
import { toPaymentCode } from './paymentCode';

jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  showSnackBar: jest.fn(),
}));
jest.mock('@/services/navigation', () => ({
  NavigationService: { navigate: jest.fn(), dismissAll: jest.fn() },
}));
jest.spyOn(console, 'warn').mockReturnValue(undefined);

beforeAll(() => changeLanguage('en'));

const INVALID = 'QR code is invalid, please place your order again.';
const inState = (state: string) => ({
  data: { zuvioPaymentTransaction: { __typename: 'ZuvioPaymentTransaction', id: '7', state } },
});

test.each([
  ['a pending request', toPaymentCode('7'), inState('PENDING'), undefined, true],
  [
    'a paid one',
    toPaymentCode('7'),
    inState('CUSTOMER_PAID'),
    'Payment for this order has been completed.',
    false,
  ],
  [
    'a pending one of which a detail failed',
    toPaymentCode('7'),
    {
      ...inState('PENDING'),
      errors: [{ message: 'Later.', path: ['zuvioPaymentTransaction', 'fee'] }],
    },
    undefined,
    true,
  ],
  ['an overdue one', toPaymentCode('7'), inState('OVERDUE'), INVALID, false],
  [
    'an unknown one',
    toPaymentCode('8'),
    { data: { zuvioPaymentTransaction: null }, errors: [{ message: 'None', code: 404 }] },
    INVALID,
    false,
  ],
  ['another kind of code', 'bitcoin:bc1q', inState('PENDING'), INVALID, false],
  ['no connection', toPaymentCode('7'), undefined, 'Unable to connect to server', undefined],
  [
    'a request that the server fails over',
    toPaymentCode('7'),
    {
      data: { zuvioPaymentTransaction: null },
      errors: [{ message: '14 UNAVAILABLE', path: ['zuvioPaymentTransaction'] }],
    },
    'Unable to connect to server',
    undefined,
  ],
])('a scan of %s', async (_, data, answer, says, opens) => {
  jest.clearAllMocks();
  const requests = serve(() => answer);
  await handleZuvioQRCodeScanned({ data });
  expect(jest.mocked(showSnackBar).mock.calls.map(([text]) => text)).toEqual(
    says ? [expect.stringContaining(says)] : [],
  );
  expect(NavigationService.navigate).toHaveBeenCalledTimes(opens ? 1 : 0);
  expect(NavigationService.dismissAll).toHaveBeenCalledTimes(opens === false ? 1 : 0);
  expect(requests.length > 0).toBe(data !== 'bitcoin:bc1q');
});

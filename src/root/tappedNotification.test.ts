import { renderHook } from '@testing-library/react-native';
import { clearLastNotificationResponse, useLastNotificationResponse } from 'expo-notifications';
import { Linking } from 'react-native';
import { updateRecord } from '@/api/records/records';
import { Analytics } from '@/services/analytics';
import { NavigationService } from '@/services/navigation';
import { useTappedNotification } from './tappedNotification';

jest.mock('expo-notifications', () => ({
  useLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/events'),
  Analytics: { trackFirebaseEvent: jest.fn() },
}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('@/services/navigation', () => ({
  NavigationService: { navigate: jest.fn(), navigateWebView: jest.fn() },
}));
const { navigate, navigateWebView } = NavigationService;
const track = Analytics.trackFirebaseEvent;
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

beforeEach(() => {
  jest.clearAllMocks();
  updateRecord('auth', { accessToken: '', isActivated: null });
});

const signIn = (isActivated = true) => updateRecord('auth', { accessToken: 'token', isActivated });

function tap(data: object | null) {
  const response = { notification: { request: { content: { data } } } };
  jest.mocked(useLastNotificationResponse).mockReturnValue(response as never);
  return renderHook(useTappedNotification);
}

const opened = 'push_notification_open';
const kyc = (type: string, to_page: string) => [opened, { type, to_page }];

test.each([
  [
    { page: 'target_price_alert', market: 'BTCTWD', base: 'btc' },
    ['MarketTab', { screen: 'MarketDetail', params: { currency: 'BTC' } }],
    [opened, { market: 'BTCTWD' }],
  ],
  [
    { page: 'target_price_alert' },
    ['MarketTab', { screen: 'MarketDetail', params: { currency: '' } }],
    [opened, {}],
  ],
  [
    { page: 'contact_us' },
    ['ProfileTab', { screen: 'ContactUs' }],
    kyc('contact_us', 'contact_us'),
  ],
  [{ page: 'yield' }, ['YieldTab'], kyc('yield', 'yield_tab')],
])('%j opens %j for anybody', async (data, route, event) => {
  await tap(data);
  expect(navigate).toHaveBeenCalledWith(...route);
  expect(track).toHaveBeenCalledWith(...event);
  expect(clearLastNotificationResponse).toHaveBeenCalled();
});

test.each([
  [
    { page: 'level_page' },
    ['MemberTypeModal', { screen: 'MemberType' }],
    kyc('level_page', 'member_type'),
  ],
  [
    { page: 'account_setting' },
    ['MemberTypeModal', { screen: 'MemberType' }],
    kyc('account_setting', 'member_type'),
  ],
  [
    { page: 'recurring_request' },
    ['RecurringRequestModal', { screen: 'RecurringRequests' }],
    kyc('recurring_request', 'recurring_requests'),
  ],
  [
    { page: 'zuvio_payment_request', record_id: '7' },
    ['ZuvioPaymentModal', { screen: 'ZuvioPayment', params: { id: '7', isFromQrcode: true } }],
    [
      'zuvio_pending_notification',
      { type: 'zuvio_payment_request', to_page: 'zuvio_payment_request' },
    ],
  ],
])('%j opens %j for activated members only', async (data, route, event) => {
  await tap(data);
  signIn(false);
  await tap(data);
  expect(navigate).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalled();

  signIn();
  await tap(data);
  expect(navigate).toHaveBeenCalledWith(...route);
  expect(track).toHaveBeenCalledWith(...event);
});

test('web pages open inside or outside of the app, other addresses not at all', async () => {
  await tap({ page: 'webview', url: 'https://kestrova.example' });
  expect(navigateWebView).toHaveBeenCalledWith('', 'https://kestrova.example');
  await tap({ page: 'browser', url: 'https://kestrova.example' });
  expect(openURL).toHaveBeenCalledWith('https://kestrova.example');

  openURL.mockClear();
  await tap({ page: 'browser', url: 'tel:110' });
  expect(openURL).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalled();
});

test.each([null, {}, { page: 'elsewhere' }, { page: 'constructor' }, { page: 7 }])(
  '%j changes nothing',
  async (data) => {
    signIn();
    await tap(data);
    expect(navigate).not.toHaveBeenCalled();
    expect(track).not.toHaveBeenCalled();
  },
);

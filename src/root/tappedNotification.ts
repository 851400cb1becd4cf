import { clearLastNotificationResponse, useLastNotificationResponse } from 'expo-notifications';
import { useEffect } from 'react';
import { getAuth } from '@/api/records/session';
import { openUrl } from '@/widgets/links/openUrl';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import type { EventName } from '@/services/analytics/events';
import { NavigationService } from '@/services/navigation';

const { KYC, MARKET, ZUVIO } = GA4_EVENTS;
const { navigate, navigateWebView } = NavigationService;

type Texts = { [name: string]: string | undefined };

type Page = {
  open: (data: Texts) => void;
  /** Only for members whose account is activated; nobody else is led anywhere. */
  forMembers?: boolean;
  event?: EventName;
  /** What analytics calls the screen that opens. */
  toPage?: string;
};

const memberType: Page = {
  open: () => navigate('MemberTypeModal', { screen: 'MemberType' }),
  forMembers: true,
  event: KYC.NOTIFICATION_OPEN,
  toPage: 'member_type',
};

/** Where a notification leads, by the page that it names. */
const PAGES: Record<string, Page> = {
  target_price_alert: {
    open: ({ base = '' }) =>
      navigate('MarketTab', {
        screen: 'MarketDetail',
        params: { currency: base.toUpperCase() },
      }),
    event: MARKET.NOTIFICATION_OPEN,
  },
  level_page: memberType,
  account_setting: memberType,
  contact_us: {
    open: () => navigate('ProfileTab', { screen: 'ContactUs' }),
    event: KYC.NOTIFICATION_OPEN,
    toPage: 'contact_us',
  },
  yield: {
    open: () => navigate('YieldTab'),
    event: KYC.NOTIFICATION_OPEN,
    toPage: 'yield_tab',
  },
  recurring_request: {
    open: () => navigate('RecurringRequestModal', { screen: 'RecurringRequests' }),
    forMembers: true,
    event: KYC.NOTIFICATION_OPEN,
    toPage: 'recurring_requests',
  },
  zuvio_payment_request: {
    open: ({ record_id: id = '' }) =>
      navigate('ZuvioPaymentModal', {
        screen: 'ZuvioPayment',
        params: { id, isFromQrcode: true },
      }),
    forMembers: true,
    event: ZUVIO.PENDING_NOTIFICATION,
    toPage: 'zuvio_payment_request',
  },
  webview: { open: ({ url = '' }) => navigateWebView('', url) },
  browser: { open: ({ url = '' }) => void openUrl(url) },
};

/** Whoever sends a push may put anything into it; only texts are read. */
const textsOf = (data: object | null | undefined): Texts =>
  Object.fromEntries(Object.entries(data ?? {}).filter(([, value]) => typeof value === 'string'));

/** Opens the screen that a notification's data name. */
export function openNotification(data: object | null | undefined) {
  const texts = textsOf(data);
  const { page = '', market } = texts;
  if (!Object.hasOwn(PAGES, page)) return;
  const { open, forMembers, event, toPage } = PAGES[page] as Page;
  const { accessToken, isActivated } = getAuth();
  if (forMembers && !(accessToken && isActivated)) return;
  if (event) {
    Analytics.trackFirebaseEvent(event, toPage ? { type: page, to_page: toPage } : { market });
  }
  open(texts);
}

/** Follows the notifications that the user taps, from the one that started the app on. */
export function useTappedNotification() {
  const response = useLastNotificationResponse();
  useEffect(() => {
    if (!response) return;
    openNotification(response.notification.request.content.data);
    // Otherwise it would be opened again when the app reloads after an update.
    clearLastNotificationResponse();
  }, [response]);
}

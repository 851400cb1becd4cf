import { themes } from 'kestrova-native-ui';
import type { Flow } from '@/services/routes';
import { members, verified } from '../access';
import { flag } from '../address';
import { page } from '../page';
import { flow, tab, type Rows } from '../stack';
import { currencySelection } from './common';

declare module '@/services/routes' {
  interface Screens {
    YieldTab: Flow<'Lending' | 'CurrencySelection'>;
    Lending: undefined;
    YieldProductIntroductionModal: {
      pageId: string;
      /** Opened from a product of the app, and not as a page of the web site. */
      isEmbedded?: boolean;
      /** Of the embedded page alone; the site's asks for what is on offer. */
      productId?: string;
    };
    SubscribeModal: Flow<'Subscribe' | 'SubscribeConfirm'>;
    Subscribe: { id: string };
    /** The amount is what the member typed in the app, never what a link says. */
    SubscribeConfirm: { id: string; amount: string; renew?: boolean };
    StakeModal: undefined;
    UnstakeModal: undefined;
    RecurringRequestModal: Flow<
      | 'RecurringRequests'
      | 'CreateRecurringOrder'
      | 'CurrencySelection'
      | 'PreviewRecurringOrder'
      | 'RecurringOrderDetail'
      | 'RecurringOrderLogs'
    >;
    RecurringRequests: undefined;
    CreateRecurringOrder: undefined;
    PreviewRecurringOrder: {
      buyCurrency: string;
      spendCurrency: string;
      frequencyType: string;
      /** The weekday or the day of the month. */
      frequencyValue?: string;
      funds: string;
    };
    /** With `modal` it explains a plan that has just been made. */
    RecurringOrderDetail: { sn: string; modal?: boolean };
    RecurringOrderLogs: { sn: string };
  }
}

export const products = () => import('@/screens/yield/products');
const introduction = () => import('@/screens/yield/introduction');
const subscribe = () => import('@/screens/yield/subscribe');
const recurring = () => import('@/screens/yield/recurring');
const staking = () => import('@/screens/yield/staking');

export const YieldTab = tab<'YieldTab'>('Lending', {
  Lending: { screen: page(products, 'LendingScreen'), path: 'yield', title: 'tabs:yield' },
  CurrencySelection: { ...currencySelection, path: 'yield/filter' },
});

type Modals =
  | 'YieldProductIntroductionModal'
  | 'SubscribeModal'
  | 'StakeModal'
  | 'UnstakeModal'
  | 'RecurringRequestModal';

export const earning: Rows<Modals> = {
  YieldProductIntroductionModal: {
    screen: page(introduction, 'YieldProductIntroductionScreen'),
    path: 'yield/:pageId',
    title: 'tabs:yield',
    // The page of the web site has no header of the app's.
    options: { headerShown: false },
  },
  SubscribeModal: flow<'SubscribeModal'>(
    {
      Subscribe: {
        screen: page(subscribe, 'SubscribeScreen'),
        path: 'yield/subscribe/:id',
        title: 'yield:subscribe_title',
        close: true,
        ...verified,
      },
      SubscribeConfirm: {
        screen: page(subscribe, 'SubscribeConfirmScreen'),
        path: 'yield/subscribe/:id/detail',
        title: 'yield:subscribe_confirm_title',
        needs: ['amount'],
        ...verified,
      },
    },
    'Subscribe',
  ),
  StakeModal: {
    screen: page(staking, 'StakeScreen'),
    path: 'stake',
    title: 'stake:stake_qox',
    ...verified,
  },
  UnstakeModal: {
    screen: page(staking, 'UnstakeScreen'),
    path: 'unstake',
    title: 'stake:unstake_all',
    ...verified,
  },
  RecurringRequestModal: flow<'RecurringRequestModal'>(
    {
      RecurringRequests: {
        screen: page(recurring, 'RecurringRequestsScreen'),
        path: 'recurring_requests',
        title: 'recurring_requests:title',
        close: true,
        options: {
          headerStyle: [
            themes.light.defaultNavigationOptions.headerStyle,
            { backgroundColor: '#39a1ff' },
          ],
        },
        ...members,
      },
      CreateRecurringOrder: {
        screen: page(recurring, 'CreateRecurringOrderScreen'),
        path: 'recurring_requests/create',
        title: 'recurring_requests:create.title',
        ...members,
      },
      CurrencySelection: { ...currencySelection, path: 'recurring_requests/create/currency' },
      PreviewRecurringOrder: {
        screen: page(recurring, 'PreviewRecurringOrderScreen'),
        path: 'recurring_requests/create/confirm',
        title: 'recurring_requests:preview.title',
        needs: ['funds'],
        ...members,
      },
      RecurringOrderDetail: {
        screen: page(recurring, 'RecurringOrderDetailScreen'),
        path: 'recurring_requests/:sn/detail',
        address: { modal: flag },
        title: 'recurring_requests:detail.title',
        ...members,
      },
      RecurringOrderLogs: {
        screen: page(recurring, 'RecurringOrderLogsScreen'),
        path: 'recurring_requests/:sn/detail/logs',
        title: 'recurring_requests:logs.title',
        ...members,
      },
    },
    'RecurringRequests',
  ),
};

import { themes } from 'kestrova-native-ui';
import type { Flow } from '@/services/routes';
import { flow, stack, type Rows } from '../stack';
import { currencySelection } from './common';

declare module '@/services/routes' {
  interface Screens {
    YieldTab: Flow<'Lending' | 'CurrencySelection'>;
    Lending: undefined;
    YieldProductIntroductionModal: { pageId: string };
    SubscribeModal: Flow<'Subscribe' | 'SubscribeConfirm'>;
    Subscribe: { id: string };
    SubscribeConfirm: { id: string };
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
    PreviewRecurringOrder: undefined;
    RecurringOrderDetail: { sn: string };
    RecurringOrderLogs: { sn: string };
  }
}

export const YieldTab = stack<'Lending' | 'CurrencySelection'>({
  Lending: { path: 'yield', title: 'tabs:yield' },
  CurrencySelection: { ...currencySelection, path: 'yield/filter' },
});

const members = { guards: ['MustSignedIn', 'MustActivateAccount'] } as const;
const investors = { guards: ['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend'] } as const;

type Modals =
  | 'YieldProductIntroductionModal'
  | 'SubscribeModal'
  | 'StakeModal'
  | 'UnstakeModal'
  | 'RecurringRequestModal';

export const earning: Rows<Modals> = {
  YieldProductIntroductionModal: { path: 'yield/:pageId', title: 'tabs:yield' },
  SubscribeModal: flow<'SubscribeModal'>(
    {
      Subscribe: {
        path: 'yield/subscribe/:id',
        title: 'yield:subscribe_title',
        close: true,
        ...investors,
      },
      SubscribeConfirm: {
        path: 'yield/subscribe/:id/detail',
        title: 'yield:subscribe_confirm_title',
        ...investors,
      },
    },
    'Subscribe',
  ),
  StakeModal: { path: 'stake', title: 'stake:stake_qox', ...investors },
  UnstakeModal: { path: 'unstake', title: 'stake:unstake_all', ...investors },
  RecurringRequestModal: flow<'RecurringRequestModal'>(
    {
      RecurringRequests: {
        path: 'recurring_requests',
        title: 'recurring_requests:title',
        options: {
          headerStyle: [
            themes.light.defaultNavigationOptions.headerStyle,
            { backgroundColor: '#39a1ff' },
          ],
        },
        ...members,
      },
      CreateRecurringOrder: {
        path: 'recurring_requests/create',
        title: 'recurring_requests:create.title',
        ...members,
      },
      CurrencySelection: { ...currencySelection, path: 'recurring_requests/create/currency' },
      PreviewRecurringOrder: {
        path: 'recurring_requests/create/confirm',
        title: 'recurring_requests:preview.title',
        ...members,
      },
      RecurringOrderDetail: {
        path: 'recurring_requests/:sn/detail',
        title: 'recurring_requests:detail.title',
        ...members,
      },
      RecurringOrderLogs: {
        path: 'recurring_requests/:sn/detail/logs',
        title: 'recurring_requests:logs.title',
        ...members,
      },
    },
    'RecurringRequests',
  ),
};

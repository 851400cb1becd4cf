import type { NavigationState, PartialState } from '@react-navigation/native';
import appConfig from '../../app.config';
import { LINKING_CONFIG } from './links';

const { config, getPathFromState, getStateFromPath } = LINKING_CONFIG as Required<
  typeof LINKING_CONFIG
>;

type State = PartialState<NavigationState>;

/** The route that a state shows, with its parameters, and whatever lies beneath it on each level. */
function opened(state: State): { beneath: string[]; route?: string; params?: object } {
  const last = state.routes.at(-1)!;
  const { beneath, ...shown } = last.state
    ? opened(last.state)
    : { beneath: [], route: last.name, params: last.params };
  return { ...shown, beneath: [...state.routes.slice(0, -1).map(({ name }) => name), ...beneath] };
}

const tabs = ['BottomTab'];

test.each([
  // Hubs in place of what makes sense only in the middle of a flow.
  ['/market/edit?foo=1', 'Market', undefined, []],
  ['/history/order/5/detail', 'History', undefined, tabs],
  ['/asset/send/detail', 'Asset', undefined, []],
  ['/assetsx', 'Asset', undefined, []],
  ['/asset/nft', 'AssetNft', undefined, []],
  ['/asset/nft/5', 'Asset', undefined, []],
  ['/receive/btc', 'Asset', undefined, []],
  ['/mfa/manual', 'TwoFactorSetting', undefined, ['Profile']],
  ['/bank/select', 'MemberType', undefined, tabs],
  ['/user/2fa', 'Market', undefined, []],
  ['/user/avatar?x=1', 'Market', undefined, []],
  ['/pending_order', 'Market', undefined, []],
  ['/%70ending_order', 'Market', undefined, []],
  ['/mf%61/manual', 'TwoFactorSetting', undefined, ['Profile']],
  // Old forms.
  ['/app/trade?currency=BTC', 'Trade', { currency: 'BTC' }, tabs],
  [
    '/app/users/password/edit?reset_password_token=T',
    'ResetPasswordModal',
    { reset_password_token: 'T' },
    tabs,
  ],
  ['/app/user/2fa', 'TwoFactorModal', undefined, tabs],
  ['/app/sign_in', 'SignIn', undefined, tabs],
  // Links of the app's own scheme come without the first "/", careless ones with two.
  ['market/BTC', 'MarketDetail', { currency: 'BTC' }, ['Market']],
  ['//market/edit', 'Market', undefined, []],
  // A device's token may begin like another path.
  [
    '/user/2faT/device/authorization?did=D',
    'DeviceAuthorizationModal',
    { token: '2faT', did: 'D' },
    tabs,
  ],
  ['/user/avatarT/device/authorization', 'DeviceAuthorizationModal', { token: 'avatarT' }, tabs],
  // What is written out wins over a parameter.
  ['/market/search', 'Search', undefined, ['Market']],
  ['/yield/subscribe/9', 'Subscribe', { id: '9' }, tabs],
  ['/yield/x', 'YieldProductIntroductionModal', { pageId: 'x' }, tabs],
  ['/payment/merchant/7', 'ZuvioMerchantPayment', { id: '7' }, tabs],
  ['/payment/7', 'ZuvioPayment', { id: '7' }, tabs],
  ['/profile/payment_methods/account_binding', 'AccountBinding', undefined, ['Profile']],
  ['/users/unlock?unlock_token=a&unlock_token=b', 'UnlockConfirmationModal', undefined, tabs],
  ['/api_auth/request?clientId&scope=S', 'ApiAuthPermissionRequest', { scope: 'S' }, tabs],
  ['/Market/edit', undefined, undefined, []],
  ['/app/asset/deposit/twd/account_binding', undefined, undefined, []],
])('%s opens %s with %j above %j', (path, route, params, beneath) => {
  const state = getStateFromPath(path, config);
  expect(state ? opened(state) : { beneath: [] }).toEqual({ route, params, beneath });
});

/** A stack or the tabs with this screen, as they are before they have opened. */
const about = (name: string, screen: string, params: object): State => ({
  routes: [{ name, params: { screen, params } }],
});

const onClose = () => {};

test.each<[string, State]>([
  [
    '/market/BTC?oneDayTrendColor=red',
    about('BottomTab', 'MarketTab', {
      screen: 'MarketDetail',
      params: { currency: 'BTC', oneDayTrendColor: 'red', onClose, record: {} },
    }),
  ],
  [
    '/user/T/device/authorization',
    { routes: [{ name: 'DeviceAuthorizationModal', params: { token: 'T', did: 'D' } }] },
  ],
  [
    '/email/verify?isFromDesktopHeader=true',
    {
      routes: [
        { name: 'EmailVerificationModal', params: { email: 'a@b.c', isFromDesktopHeader: true } },
      ],
    },
  ],
  [
    '/mfa/manual',
    {
      routes: [
        {
          name: 'BottomTab',
          state: {
            routes: [
              {
                name: 'ProfileTab',
                state: {
                  routes: [{ name: 'ManualTwoFactor', params: { otpAuthUri: 'T', secret: 'S' } }],
                },
              },
            ],
          },
        },
      ],
    },
  ],
])('the address %s tells no secrets', (path, state) => {
  expect(getPathFromState(state, config)).toBe(path);
});

test.each<[string, string, object]>([
  ['/trade/detail', 'TradeDetail', { price: '5', onClose }],
  ['/yield', 'YieldTab', {}],
  ['/history', 'HistoryModal', { screen: 'History', params: { isFromDesktopHeader: false } }],
  ['/market/ETH', 'MarketTab', { screen: 'MarketDetail', params: { currency: 'ETH' } }],
])('a link leads to %s by the name %s alone', (path, name, params) => {
  expect(getPathFromState({ routes: [{ name, params }] }, config)).toMatch(
    new RegExp(`^${path}\\b`),
  );
});

test('what lies beneath gets the parameters of its own path, and no others', () => {
  const state = getStateFromPath('/yield/subscribe/9/detail?amount=5&id=7', config)!;
  const flow = state.routes.at(-1)!.state!;
  expect(flow.routes).toEqual([
    { name: 'Subscribe', params: { id: '9' } },
    { name: 'SubscribeConfirm', params: { id: '9' } },
  ]);
});

type Screens = Record<string, { path?: string; screens?: Screens }>;

/** Where the screens stand. Those inside of one that has an address begin like it. */
const addressesIn = (screens: Screens = {}): string[] =>
  Object.values(screens).flatMap(({ path, screens: inner }) =>
    path === undefined ? addressesIn(inner) : `/${path}`,
  );

test('phones hand the address of every screen to the app', () => {
  const shared = appConfig.android!.intentFilters!.flatMap(({ data }) => data ?? []);
  const left = addressesIn(config.screens as Screens).filter(
    (path) => !shared.some(({ pathPrefix }) => pathPrefix && path.startsWith(pathPrefix)),
  );
  expect(left).toEqual([]);
});

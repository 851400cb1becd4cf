import { toTarget } from './signInAndReturn';

const route = (name: string, params?: object, state?: object) => ({ name, params, state });

test.each([
  [
    'a tab and its screen',
    {
      index: 0,
      routes: [
        route('BottomTab', undefined, {
          index: 1,
          routes: [
            route('MarketTab'),
            route('AssetTab', undefined, { index: 0, routes: [route('Asset')] }),
          ],
        }),
      ],
    },
    {
      name: 'BottomTab',
      params: { screen: 'AssetTab', params: { screen: 'Asset', params: {} } },
    },
  ],
  [
    'a flow that has moved on since it was opened',
    {
      index: 1,
      routes: [
        route('BottomTab'),
        route(
          'SendModal',
          { screen: 'Contact', params: {}, from: 'asset' },
          { index: 1, routes: [route('Contact'), route('Send', { base: 'BTC' })] },
        ),
      ],
    },
    { name: 'SendModal', params: { screen: 'Send', params: { base: 'BTC' }, from: 'asset' } },
  ],
  [
    'a screen of its own, opened by a link',
    { routes: [route('BottomTab'), route('StakeModal', { amount: '1' })] },
    { name: 'StakeModal', params: { amount: '1' } },
  ],
])('returns to %s', (_, state, target) => {
  expect(toTarget(state as Parameters<typeof toTarget>[0])).toEqual(target);
});

import { Analytics, GA4_EVENTS } from '.';

jest.mock('../settings', () => ({ ANALYTICS_ENDPOINT: 'https://analytics.example' }));

const fetch = jest.fn(async (_address: string, _request: { body: string }) => {});
const warn = jest.spyOn(console, 'warn').mockReturnValue(undefined);

test('events go out together, for a member whom only a digest names', () => {
  jest.useFakeTimers({ now: 5 });
  Object.assign(globalThis, { fetch });
  Analytics.identify('abc');
  Analytics.identify('');
  Analytics.hitPage({ pageName: 'Market' });
  Analytics.hitPage({ pageName: '' });
  Analytics.hitSubPage({ pageName: 'AssetNft' });
  Analytics.trackFirebaseEvent(GA4_EVENTS.AUTH.SIGN_IN);
  jest.advanceTimersByTime(1000);

  expect(warn).toHaveBeenCalledTimes(2);
  expect(fetch.mock.calls.map(([, { body }]) => JSON.parse(body))).toEqual([
    {
      user: {
        id: 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad',
        properties: {},
      },
      events: [
        { name: 'screen_view', params: { screen_name: 'Market' }, time: 5 },
        { name: 'sign_in', params: {}, time: 5 },
      ],
    },
  ]);
});

import { beforeSend } from './rules';

const report = (message: unknown) => beforeSend({}, { originalException: { message } });

test.each([
  ['Error: NETWORK REQUEST FAILED (1)', false],
  ['Make sure to call this method while your application is in foreground', false],
  ['make sure to call this method while your application is in foreground', true],
  ['Your requests are too frequent, please retry in 2 minutes!', false],
  ['請求太頻繁，請您兩分鐘後再試', false],
  ['x is not a function', true],
  ['', true],
  [undefined, true],
])('the error %j is reported: %s', (message, isReported) => {
  expect(report(message)).toEqual(isReported ? {} : null);
});

test('an error raised as plain text is always reported', () => {
  expect(beforeSend({}, { originalException: 'Network request failed' })).toEqual({});
});

const API = 'https://api.example/graphql';
const VARIABLES = '?operationName=Me&variables=%7B%22pushToken%22%3A%22T%22%7D';

test.each([
  ['fetch', { method: 'GET', url: API + VARIABLES }, { method: 'GET', url: API }],
  ['http', { url: API, 'http.query': VARIABLES, status_code: 200 }, { url: API, status_code: 200 }],
  [
    'navigation',
    { from: '/users/password/edit?reset_password_token=T', to: '/freeze/T/edit' },
    { from: '/users/password/edit', to: '/freeze/:token/edit' },
  ],
  ['navigate', { currency: 'BTC', email: 'a@b.c', did: 'D', otpAuthUri: 'T' }, { currency: 'BTC' }],
  ['console', { logger: 'console', arguments: [{ token: 'T' }] }, { logger: 'console' }],
])('a step of the kind %s is reported without secrets', (category, data, clean) => {
  expect(beforeSend({ breadcrumbs: [{ category, data }] }, {})).toEqual({
    breadcrumbs: [{ category, data: clean }],
  });
});

test('what was touched is not reported', () => {
  const breadcrumbs = ['touch', 'ui.click', 'ui.input', 'navigation'].map((category) => ({
    category,
    message: 'Touch event within element: 9',
  }));
  expect(beforeSend({ breadcrumbs }, {})?.breadcrumbs).toMatchObject([{ category: 'navigation' }]);
});

test('of a request only its address is reported', () => {
  const request = {
    url: 'https://kestrova.example/user/T/device/authorization?did=D',
    headers: { Authorization: 'Bearer T' },
  };
  expect(beforeSend({ request }, {})).toEqual({
    request: { url: 'https://kestrova.example/user/:token/device/authorization' },
  });
});

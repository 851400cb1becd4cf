import { checkRecaptcha } from './checkRecaptcha.web';

const done = { data: { signIn: true } };

/** A page with or without a site key, whose service gives this token. */
function openPage(content: string | undefined, token = '') {
  const service = {
    ready: (callback: () => void) => token !== 'never' && callback(),
    execute: async (key: string, { action }: { action: string }) => token && key + action + token,
  };
  Object.assign(globalThis, {
    document: { querySelector: () => content && { content } },
    grecaptcha: token === 'missing' ? undefined : service,
  });
}

beforeAll(() => jest.useFakeTimers());

test.each([
  ['without a key', undefined, '', [undefined], done],
  ['with a key', 'key-', '-token', ['key-signIn-token'], done],
  ['without a token', 'key-', '', [], { error: new Error('Missing reCaptcha token.') }],
  ['with a service that is never ready', 'key-', 'never', [], { error: expect.any(Error) }],
  ['without the service', 'key-', 'missing', [], { error: expect.any(TypeError) }],
])('on a page %s', async (_, key, token, sent, outcome) => {
  openPage(key, token);
  const send = jest.fn(async () => done);
  const ending = checkRecaptcha('signIn', send);
  await jest.runAllTimersAsync();
  expect(await ending).toEqual(outcome);
  expect(send.mock.calls.flat()).toEqual(sent);
});

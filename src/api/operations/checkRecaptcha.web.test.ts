import { checkRecaptcha } from './checkRecaptcha.web';

const done = { data: { signIn: true } };

/** A page with or without a site key, whose service gives this token. */
function openPage(content: string | undefined, token = '') {
  const service = {
    ready: (callback: () => void) => callback(),
    execute: async (key: string, { action }: { action: string }) => token && key + action + token,
  };
  Object.assign(globalThis, {
    document: { querySelector: () => content && { content } },
    grecaptcha: token === 'missing' ? undefined : service,
  });
}

test.each([
  ['without a key', undefined, '', [undefined], done],
  ['with a key', 'key-', '-token', ['key-signIn-token'], done],
  ['without a token', 'key-', '', [], { error: new Error('Missing reCaptcha token.') }],
  ['without the service', 'key-', 'missing', [], { error: expect.any(TypeError) }],
])('on a page %s', async (_, key, token, sent, outcome) => {
  openPage(key, token);
  const send = jest.fn(async () => done);
  expect(await checkRecaptcha('signIn', send)).toEqual(outcome);
  expect(send.mock.calls.flat()).toEqual(sent);
});

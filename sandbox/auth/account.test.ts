import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { openTestClient } from '../testClient.ts';
import { totp } from './totp.ts';

const client = await openTestClient();
const PATHS = {
  auth: '/private/graphql/auth',
  onboard: '/private/graphql/onboard',
  main: '/graphql',
};

/** Calls one mutation, and gives what it answers or the code of its refusal. */
async function call(field: string, path: keyof typeof PATHS = 'auth') {
  const { data, errors } = await client.operate(`mutation { ${field} }`, {}, PATHS[path]);
  return errors?.[0]?.code ?? Object.values(data ?? {})[0];
}

async function latestToken() {
  const [letter] = await client.ask<{ link: string }[]>('/sandbox/outbox');
  return /(\w{48})/.exec(letter!.link)?.[1];
}

const email = 'level1@example.com';
const password = (text: string) => `password: "${text}", passwordConfirmation: "${text}"`;

beforeEach(async () => {
  client.useToken('');
  await client.outside('reset');
});

test('a mailed link serves once, for a day, and until there is a newer one', async () => {
  const ask = `forgotPassword(email: "${email}")`;
  const reset = async (token = '') =>
    call(`resetPassword(resetPasswordInput: { token: "${token}", ${password('Another123')} })`);
  assert.equal(await call(ask), true);
  const replaced = await latestToken();
  await call(ask);
  const token = await latestToken();
  assert.equal(await reset(replaced), 5011);
  assert.equal(await reset(token), true);
  assert.equal(await reset(token), 5011);

  await call(ask);
  await client.outside('set', { account: email, expireLinks: true });
  assert.equal(await reset(await latestToken()), 5011);
  assert.equal(await call('forgotPassword(email: "nobody@example.com")'), true);
});

test('a changed password ends every other session', async () => {
  const { accessToken } = await client.signIn(email);
  await client.signIn(email);
  const change = `oldPassword: "Sandbox123", newPassword: "Another123"`;
  const input = `{ ${change}, newPasswordConfirmation: "Another123" }`;
  assert.equal(await call(`changePassword(changePasswordInput: ${input})`), true);
  const codeOfMe = async () => (await client.operate('{ me { __typename } }')).errors?.[0]?.code;
  assert.equal(await codeOfMe(), undefined);
  client.useToken(accessToken);
  assert.equal(await codeOfMe(), 2009);
});

test('an authenticator is bound by its own code, and changed by that of the factor in force', async () => {
  await client.signIn('member@example.com');
  const factors = async () => {
    const fields = 'twoFactorType smsTwoFactorSetup appTwoFactorSetup';
    const { data } = await client.operate(`{ me { simpleUser { ${fields} } } }`);
    return Object.values(data?.me.simpleUser);
  };
  const seed = async () => (await client.operate('{ totpSeed { secret } }')).data?.totpSeed.secret;
  const bind = (code: string) =>
    call(`bindTOTPSeed(totpSeedInput: { token: "${code}", setAsDefault: false })`, 'onboard');

  const old = await seed();
  const secret = await seed();
  assert.equal(await bind(totp(old, Date.now())), 5004);
  assert.equal(await bind(totp(secret, Date.now())), true);
  assert.deepEqual(await factors(), ['SMS', true, true]);

  const toApp = 'twoFactorInput: { authFactor: APP }';
  const send = `sendUpdateTwoFactorOTP(${toApp}) { otpId }`;
  const { otpId } = (await call(send, 'onboard')) as { otpId: string };
  const [letter] = await client.ask<{ code: string }[]>('/sandbox/outbox');
  const otpInput = `otpInput: { otpId: "${otpId}", otp: "${letter!.code}" }`;
  assert.equal(await call(`updateTwoFactor(${toApp}, ${otpInput})`, 'onboard'), true);
  assert.deepEqual(await factors(), ['APP', true, true]);

  const removal = (await call('sendRemoveAuthenticatorOTP { otpId }', 'onboard')) as {
    otpId: string;
  };
  const code = totp(secret, Date.now());
  const remove = `removeAuthenticator(otpInput: { otpId: "${removal.otpId}", otp: "${code}" })`;
  assert.equal(await call(remove, 'onboard'), true);
  assert.deepEqual(await factors(), ['SMS', true, false]);
});

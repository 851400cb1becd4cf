import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { totp } from '../sandbox/auth/totp.ts';
import { enterCode, enterPassword, PASSWORD } from './member.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const balance = (page: Page) => page.getByText('Total Balance');

test('signing in with a code by SMS returns to the screen that required it', async (t) => {
  const page = await visit(t, '/trade?side=buy&currency=ETH');
  const traces: string[] = [];
  page.on('framenavigated', (frame) => traces.push(frame.url()));
  page.on('console', (message) => traces.push(message.text()));
  await press(page, 'OK');
  await enterPassword(page, ' member@example.com ');
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, '654321');
  await page.getByText('Wrong code.').waitFor();

  await page.getByPlaceholder('000000').fill(code);
  await button(page, 'Submit').waitFor();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await heading(page, 'Buy ETH').waitFor();
  assert.equal((await sandbox.requests('verifyTwoFactorCode')).length, 2);

  traces.push(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])));
  const secrets = [PASSWORD, '654321', code];
  assert.deepEqual(
    traces.filter((trace) => secrets.some((secret) => trace.includes(secret))),
    [],
  );
});

test('whoever doesn’t sign in gets from the wallet to the market, and a member back to it', async (t) => {
  const page = await visit(t, '/asset/nft');
  await press(page, 'OK');
  await press(page, 'Close');
  await page.getByRole('link', { name: 'BTC' }).waitFor();

  await page.goto(`${sandbox.address}/asset/nft`);
  await press(page, 'OK');
  await enterPassword(page, 'member@example.com');
  await enterCode(page, (await sandbox.letter('sms')).code!);
  await page.waitForURL(/asset\/nft$/);
});

test('an authenticator shows the code that signs in', async (t) => {
  const accounts: { email: string; totpSeed?: string }[] = await sandbox.call('accounts');
  const { email, totpSeed } = accounts.find((account) => account.totpSeed)!;
  const page = await visit(t, '/sign_in');
  await enterPassword(page, email);
  await page.getByText('Authentication App').waitFor();
  await enterCode(page, totp(totpSeed!, Date.now()));
  await balance(page).waitFor();
  assert.deepEqual(await sandbox.call('outbox'), []);
});

test('another SMS can be had after two minutes', async (t) => {
  const page = await visit(t, '/sign_in', { hurries: true });
  await enterPassword(page, 'member@example.com');
  await page.getByText(/within 1\d\ds/).waitFor();
  await page.clock.fastForward(121_000);
  await press(page, 'Resend SMS');
  await page.getByText(/within 1\d\ds/).waitFor();
  await sandbox.received('sendSMSCode', 2);
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, code);
  await balance(page).waitFor();
});

test('an SMS that is not sent is told', async (t) => {
  const refusal = { code: 5005, message: 'Too many codes. Try again tomorrow.' };
  await sandbox.call('next', { field: 'sendSMSCode', answer: refusal });
  const page = await visit(t, '/sign_in');
  await enterPassword(page, 'member@example.com');
  await page.getByRole('alert').filter({ hasText: refusal.message }).waitFor();
});

const REFUSALS = [
  {
    who: 'a wrong password',
    email: 'member@example.com',
    password: 'x',
    says: 'Wrong email or password.',
  },
  { who: 'a new device', email: 'device@example.com', says: /This device is new to your account/ },
];

for (const { who, email, password, says } of REFUSALS) {
  test(`${who} is refused in the server's own words`, async (t) => {
    const page = await visit(t, '/sign_in');
    await enterPassword(page, email, password);
    await page.getByRole('alert').filter({ hasText: says }).waitFor();
  });
}

test('an account locks after five wrong passwords', async (t) => {
  const page = await visit(t, '/sign_in');
  for (let mistake = 0; mistake < 5; mistake += 1) {
    await enterPassword(page, 'level1@example.com', `wrong ${mistake}`);
    await page.getByRole('alert').filter({ hasText: 'Wrong email or password.' }).waitFor();
  }
  await enterPassword(page, 'level1@example.com');
  await page.getByRole('alert').filter({ hasText: 'Your account is locked' }).waitFor();
});

test('a member who has yet to confirm the address is led there, and nowhere else', async (t) => {
  const page = await visit(t, '/trade?side=buy&currency=ETH');
  await press(page, 'OK');
  await enterPassword(page, 'new@example.com');
  await page.waitForURL(/\/email\/verify$/);
});

test('without an answer nobody is signed in, and another try is possible', async (t) => {
  const page = await visit(t, '/sign_in', { provokes: /Failed to load resource/ });
  for (const answer of ['drop', null, { code: 'INTERNAL_SERVER_ERROR', message: 'Failure' }]) {
    await sandbox.call('next', { field: 'signIn', answer });
    await enterPassword(page, 'level1@example.com');
    await page.getByRole('alert').waitFor();
  }
  await enterPassword(page, 'level1@example.com');
  await balance(page).waitFor();
});

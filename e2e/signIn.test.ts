import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { totp } from '../sandbox/auth/totp.ts';
import { sandbox, visit } from './visit.ts';

const PASSWORD = 'Sandbox123';

async function enterPassword(page: Page, email: string, password = PASSWORD) {
  await page.getByPlaceholder('E-Mail Address').fill(email);
  await page.getByPlaceholder('Password').fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

const submitButton = (page: Page) => page.getByRole('button', { name: 'Submit' });

async function enterCode(page: Page, code: string) {
  await page.getByPlaceholder('000000').fill(code);
  await submitButton(page).click();
}

const balance = (page: Page) => page.getByText('Total Balance');

/** The operations that the server has received with this root field. */
async function received(field: string) {
  const requests: { field: string }[] = await sandbox.call('requests');
  return requests.filter((request) => request.field === field).length;
}

async function sentCodes(): Promise<string[]> {
  const letters: { kind: string; code: string }[] = await sandbox.call('outbox');
  return letters.filter(({ kind }) => kind === 'sms').map(({ code }) => code);
}

test('signing in with a code by SMS returns to the screen that required it', async (t) => {
  const page = await visit(t, '/trade?side=buy&currency=ETH');
  const traces: string[] = [];
  page.on('framenavigated', (frame) => traces.push(frame.url()));
  page.on('console', (message) => traces.push(message.text()));
  await page.getByRole('button', { name: 'OK' }).click();
  await enterPassword(page, ' member@example.com ');
  await enterCode(page, '654321');
  await page.getByText('Wrong code.').waitFor();

  const [code = ''] = await sentCodes();
  await page.getByPlaceholder('000000').fill(code);
  await submitButton(page).waitFor();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Buy ETH' }).waitFor();
  assert.equal(await received('verifyTwoFactorCode'), 2);

  traces.push(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])));
  const secrets = [PASSWORD, '654321', code];
  assert.deepEqual(
    traces.filter((trace) => secrets.some((secret) => trace.includes(secret))),
    [],
  );
});

test('an authenticator shows the code that signs in', async (t) => {
  const accounts: { email: string; totpSeed?: string }[] = await sandbox.call('accounts');
  const { email, totpSeed } = accounts.find((account) => account.totpSeed)!;
  const page = await visit(t, '/sign_in');
  await enterPassword(page, email);
  await page.getByText('Authentication App').waitFor();
  await enterCode(page, totp(totpSeed!, Date.now()));
  await balance(page).waitFor();
  assert.deepEqual(await sentCodes(), []);
});

test('another SMS can be had after two minutes', async (t) => {
  const page = await visit(t, '/sign_in');
  await enterPassword(page, 'member@example.com');
  await page.getByText(/within 1\d\ds/).waitFor();
  await page.clock.install();
  await page.clock.fastForward(121_000);
  await page.getByRole('button', { name: 'Resend SMS' }).click();
  await page.getByText(/within 1\d\ds/).waitFor();
  const [code = '', ...earlier] = await sentCodes();
  assert.equal(earlier.length, 1);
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
  await page.getByRole('button', { name: 'OK' }).click();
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

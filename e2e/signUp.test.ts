import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { totp } from '../sandbox/auth/totp.ts';
import { enterCode, enterPassword, PASSWORD } from './member.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const fields = (page: Page) => page.locator('input:not([type=checkbox]):visible');

test('somebody new signs up, opens the mailed link in another tab and sets up an authenticator', async (t) => {
  const email = 'Somebody@example.com';
  const page = await visit(t, '/market');
  await press(page, 'Get Started');
  await page.getByText('Individual Account').click();
  await fields(page).nth(0).fill(`${email} `);
  await fields(page).nth(1).fill(PASSWORD);
  await fields(page).nth(2).fill(PASSWORD);
  assert.ok(await button(page, 'Create Account').isDisabled());
  await page.getByText('I certify that').click();
  await press(page, 'Create Account');
  await page.getByText(`sent to ${email}`).waitFor();

  await press(page, 'Resend Email');
  await page.getByText('Email has been resent').waitFor();
  const { link = '' } = await sandbox.letter('mail');
  const tab = await page.context().newPage();
  await tab.goto(link);
  await button(tab, 'Verify Phone Number').waitFor();
  await tab.goto(link);
  await heading(tab, 'Email Verification Failed').waitFor();
  await heading(page, 'Account Activated').waitFor();

  await page.goto(`${sandbox.address}/mfa`);
  await page.getByText('Authentication App', { exact: true }).click();
  await press(page, 'Set Up');
  const secret = await page.getByText(/^([A-Z2-7]{4}\s){7}[A-Z2-7]{4}$/).textContent();
  const code = () => totp(secret!.replace(/\s/g, ''), Date.now());
  await press(page, 'Next');
  await enterCode(page, '000000');
  await page.getByText('Wrong code.').waitFor();
  await enterCode(page, code());
  await heading(page, 'Authentication App Activated').waitFor();
  await page.getByRole('button', { name: secret! }).waitFor();
  await page.goBack();
  await page.getByText('Connected').waitFor();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Sign Out');
  await button(page, 'Sign Out').last().click();
  await page.getByText('Sign In / Sign Up').waitFor();
  await page.goForward();
  await press(page, 'OK');
  assert.equal(await page.getByText(secret!).count(), 0);
  await enterPassword(page, email);
  await enterCode(page, code());
  await page.getByText('Connected').waitFor();
});

test('whoever is signed in stays so, whoever’s activation link they open', async (t) => {
  const owner = await visit(t, '/email/verify', { member: 'new@example.com' });
  await press(owner, 'Resend Email');
  const { link = '' } = await sandbox.letter('mail');
  const page = await visit(t, '/market', { member: 'member@example.com' });
  await page.goto(link);
  await heading(page, 'Account Activated').waitFor();
  await press(page, 'Go Back to Market');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('member@example.com').waitFor();
});

import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode, enterPassword, PASSWORD } from './member.ts';
import { heading, press, sandbox, visit } from './visit.ts';

const fields = (page: Page) => page.locator('input:not([type=checkbox]):visible');

async function chooseNewPassword(page: Page, password: string) {
  await fields(page).nth(0).fill(password);
  await fields(page).nth(1).fill(password);
  await press(page, 'Reset Password');
}

test('a forgotten password is replaced by the mailed link, once, and ends every session', async (t) => {
  const email = 'member@example.com';
  const elsewhere = await visit(t, '/profile', { member: email });
  await elsewhere.getByText('UID').waitFor();

  const page = await visit(t, '/sign_in');
  await page.getByText('Forgot Password?').click();
  await fields(page).fill(email);
  await press(page, 'Reset Password');
  await page.getByText('Email Sent').waitFor();
  await heading(page, 'Sign In').waitFor();
  const { link = '' } = await sandbox.letter('mail');
  const refusal = { code: 5005, message: 'Too many questions.' };
  await sandbox.call('next', { field: 'getTwoFactorTypeWithToken', answer: refusal });
  await page.goto(link);
  await page.getByText(refusal.message).waitFor();
  await chooseNewPassword(page, 'Another123');
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, code);
  await page.getByText('Reset Password Success').waitFor();

  await elsewhere.reload();
  await heading(elsewhere, 'Sign In').waitFor();
  await enterPassword(elsewhere, email);
  await elsewhere.getByText('Wrong email or password.').waitFor();
  await enterPassword(elsewhere, email, 'Another123');
  await elsewhere.getByPlaceholder('000000').waitFor();

  await page.goto(link);
  const reason = page.getByText('This link is no longer valid.');
  await reason.waitFor();
  await chooseNewPassword(page, 'Third1234');
  // It stays above the button, and is told once more.
  await reason.nth(1).waitFor();
});

test('a locked account is unlocked by its link, once', async (t) => {
  const email = 'level1@example.com';
  const page = await visit(t, '/sign_in');
  for (let mistake = 0; mistake < 5; mistake += 1) {
    await enterPassword(page, email, `wrong ${mistake}`);
    await page.getByRole('alert').filter({ hasText: 'Wrong email or password.' }).waitFor();
  }
  await enterPassword(page, email);
  await page.getByRole('alert').filter({ hasText: 'Your account is locked' }).waitFor();
  await page.getByText('Account Locked?').click();
  await fields(page).fill(email);
  await press(page, 'Send Unlock Link');
  await page.getByText('Email Sent').waitFor();
  await heading(page, 'Sign In').waitFor();
  const { link = '' } = await sandbox.letter('mail');
  await page.goto(link);
  await heading(page, 'Unlock Success. Go back to App or Web to sign in again.').waitFor();
  await page.goto(link);
  await heading(page, 'This link is no longer valid.').waitFor();
  await page.goto(`${sandbox.address}/sign_in`);
  await enterPassword(page, email);
  await page.getByText('Total Balance').waitFor();
});

test('a changed password signs out, and its mail can freeze the account', async (t) => {
  const page = await visit(t, '/changePassword', { member: 'member@example.com' });
  await page.getByLabel('Old Password').fill(PASSWORD);
  await page.getByLabel('New Password').fill('Another123');
  await page.getByLabel('Confirm Password').fill('Another123');
  const refusal = { code: 5005, message: 'Too many codes.' };
  await sandbox.call('next', { field: 'sendChangePasswordOTP', answer: refusal });
  await press(page, 'Change Password');
  await page.getByText(refusal.message).waitFor();
  await press(page, 'Change Password');
  await sandbox.call('next', { field: 'changePassword', answer: false });
  await enterCode(page, '123456');
  await page.getByText('Failed').waitFor();
  await enterCode(page, '123456');
  await page.getByText('Your password has been changed successfully.').waitFor();
  await page.getByText('Sign In / Sign Up').waitFor();

  const { link = '' } = await sandbox.letter('mail');
  await page.goto(link);
  await press(page, 'Freeze Account');
  await page.getByText('Your account has been frozen.').waitFor();
  await page.goto(`${sandbox.address}/sign_in`);
  await enterPassword(page, 'member@example.com', 'Another123');
  await page.getByText('Your account is frozen.').waitFor();
});

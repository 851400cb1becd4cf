import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode } from './member.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const member = 'member@example.com';

const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

test('what is set stays set', async (t) => {
  const page = await visit(t, '/profile', { member });
  await press(page, 'Currency.*');
  await press(page, 'USD');
  await page.goBack();

  await press(page, 'E-Invoice Settings.*');
  await press(page, 'Phone Barcode');
  const code = page.getByLabel('Enter Phone Barcode');
  await code.fill('/abc');
  await press(page, 'Save');
  await page.getByText('Invalid phone barcode').waitFor();
  await code.fill(' /abc.12+ ');
  await press(page, 'Save');
  await button(page, 'E-Invoice Settings.*Phone Barcode').waitFor();

  await press(page, 'Notification Settings');
  const mails = page.getByRole('switch', { name: 'Withdraw and Deposit' });
  await sandbox.call('next', { field: 'updateNotificationFlags', answer: null });
  await mails.click();
  await toast(page, 'network').waitFor();
  assert.equal(await mails.isChecked(), false);
  await mails.click();
  await page.getByRole('switch', { name: 'Withdraw and Deposit', checked: true }).waitFor();
  await page.goBack();

  await press(page, 'Language.*');
  await press(page, '繁體中文');
  await heading(page, '語言').waitFor();
  await sandbox.received('updateLanguage');
  assert.equal((await sandbox.call('languages'))[member], 'zh-TW');

  await page.goto(`${sandbox.address}/profile`);
  await button(page, '匯率.*USD').waitFor();
  await button(page, '電子發票載具設定.*手機條碼').waitFor();
  await press(page, '通知設定');
  await page.getByRole('switch', { name: '發送與接收', checked: true }).waitFor();
});

test('a code is redeemed once the server says so', async (t) => {
  const page = await visit(t, '/redemption', { member });
  const field = page.getByPlaceholder('Enter code');
  await field.fill('used20260101x');
  await press(page, 'Apply Code');
  await page.getByText('This code has been redeemed.').waitFor();
  await field.fill('spring202600');
  assert.equal(await field.inputValue(), 'spri-ng20-2600');
  await press(page, 'Apply Code');
  await page.getByText('0.0002 BTC').waitFor();
  await sandbox.call('next', { field: 'redeem', answer: null });
  await press(page, 'Redeem Now');
  await press(page.getByRole('alertdialog', { name: 'Result Unknown' }), 'Close');
  await press(page, 'Redeem Now');
  await page.getByText('Redemption Successful').waitFor();
});

test('an application gets what the member has read, and loses it again', async (t) => {
  const query = new URLSearchParams({
    clientId: 'ledgerly',
    redirectUri: 'https://ledgerly.example/connected',
    state: '42',
    scope: 'kestrova.order.read kestrova.wallet.steal',
  });
  const page = await visit(t, `/api_auth?${query}`, { member });
  await page.route('https://ledgerly.example/**', (route) => route.fulfill({ body: 'Connected' }));
  await press(page, 'Continue');
  await page.getByText('Read your order detail').waitFor();
  assert.deepEqual(await sandbox.requests('authCode'), []);
  await press(page, 'Allow Access');
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, code);
  await page.waitForURL(/ledgerly\.example\/connected\?code=.+&state=42/);
  const [{ authCodeInput }] = await sandbox.requests<any>('authCode');
  assert.equal(authCodeInput.scope, 'kestrova.order.read');
  await page.goBack();
  assert.equal(page.url(), 'about:blank', 'Nothing is left that would ask again');

  await page.goto(`${sandbox.address}/auth_apps`);
  const remove = button(page, 'Delete Ledgerly.*');
  for (const answer of [false, undefined]) {
    if (answer !== undefined) await sandbox.call('next', { field: 'deleteAuthApp', answer });
    await remove.click();
    await press(page.getByRole('alertdialog'), 'Delete');
    await toast(page, answer === false ? 'Failed' : 'API has been deleted').waitFor();
  }
  await remove.waitFor({ state: 'detached' });
});

import { QRCodeReader } from '@zxing/library';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode } from './member.ts';
import { balanceOf, openAsset } from './sendCoins.ts';
import { scan } from './scanner.ts';
import { button, press, sandbox, visit } from './visit.ts';

test('the codes on screen read what stands beneath them', async (t) => {
  const page = await visit(t, '/asset', { member: 'everything@example.com' });
  await page.getByText('XLM', { exact: true }).click();
  await press(page, 'Deposit');
  const texts = page.getByText(/^G[A-Z2-7]{55}$|^\d{6}$/);
  await texts.last().waitFor();
  const [address = '', memo = ''] = await texts.allTextContents();
  assert.match(`${address} ${memo}`, /^G\w{55} \d{6}$/);
  for (const [index, text] of [address, memo].entries()) {
    const block = texts.nth(index).locator('../..');
    assert.equal(await scan(block, new QRCodeReader()), text);
  }
});

/** What may still leave today, as the form says. */
async function quota(page: Page) {
  await press(page, 'Withdraw');
  const text = await page.getByText(/Daily Limit/).textContent();
  return Number(text!.replace(/\D/g, ''));
}

for (const { fiat, funds, left } of [
  { fiat: 'TWD', funds: 6800, left: '250000' },
  { fiat: 'USD', funds: 200, left: '4000.5' },
]) {
  test(`${fiat} go to the member's bank account, and the quota falls`, async (t) => {
    const page = await openAsset(t, fiat);
    const before = await quota(page);
    await page.getByRole('textbox', { name: fiat }).fill(String(funds));
    await page.getByRole('button', { name: /^Withdraw/i }).click();
    await page.getByRole('checkbox').click();
    await press(page, 'Confirm');
    await enterCode(page, (await sandbox.letter('sms')).code!);
    const question = page.getByRole('alertdialog');
    await press(question, 'Cancel');
    assert.equal((await sandbox.requests('withdrawFiat')).length, 0);
    await press(page, 'Submit');
    await press(question, 'Submit');
    await page.waitForURL(/\/history\/transaction\/./);
    assert.equal(await balanceOf(fiat), left);
    await page.goBack();
    assert.equal(await quota(page), before - funds);
  });
}

test('nobody confirms a payout before its account and its fee are there', async (t) => {
  const page = await openAsset(t, 'TWD');
  await press(page, 'Withdraw');
  await page.getByRole('textbox', { name: 'TWD' }).fill('6800');
  const later = { code: 7000, message: 'Later.' };
  for (const answer of [later, 'hold']) {
    await sandbox.call('next', { field: 'withdrawalFees', answer });
  }
  await press(page, 'Withdraw');
  await press(page, 'Please Retry');
  await page.getByRole('checkbox').click();
  assert.ok(await button(page, 'Confirm').isDisabled());
  await sandbox.received('withdrawalFees', 2);
  await sandbox.call('release', {});
  await page.getByText('01230456789012').waitFor();
  assert.ok(await button(page, 'Confirm').isEnabled());
});

test('amounts can be hidden, and small ones left out', async (t) => {
  const page = await visit(t, '/asset', { member: 'saver@example.com' });
  await page.getByText('DOGE').waitFor();
  await page.getByRole('switch', { name: 'Hide Micro Assets' }).click();
  await page.getByText('DOGE').waitFor({ state: 'detached' });
  await page.getByRole('switch', { name: 'Total Balance' }).click();
  await page.getByText('******', { exact: true }).first().waitFor();
  assert.equal(await page.getByText(/0\.215/).count(), 0);
  assert.notEqual(await page.getByText(/%$/).count(), 0);
});

test('whoever owns nothing sees so, and where to send a first coin', async (t) => {
  for (const field of ['lendingBalances', 'netAssetTrend']) {
    await sandbox.call('next', { field, answer: null });
  }
  const page = await visit(t, '/asset', { member: 'empty@example.com' });
  await page.getByText('NT$ 0', { exact: true }).waitFor();
  await page.getByRole('tab', { name: 'Asset Trend' }).click();
  await page.getByText(/your net asset value trend will be shown here/).waitFor();
  await page.getByRole('link').getByText('BTC', { exact: true }).click();
  await press(page, 'Deposit');
  await page.getByText(/^bc1/).waitFor();
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { until } from './sandbox.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** A row by what it tells. */
const row = (page: Page, text: RegExp) => page.getByRole('button').filter({ hasText: text });

const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

test('orders come page by page to the last one, and anew after a receipt', async (t) => {
  const page = await visit(t, '/history/order/1/detail', { member: MEMBER });
  const oldest = row(page, /Fraud/);
  await row(page, /Sold ETH/)
    .first()
    .hover();
  while ((await oldest.count()) === 0) await page.mouse.wheel(0, 1000);
  const times = await page.getByText(/^\d{4}-\d\d-\d\d \d\d:\d\d$/).allTextContents();
  assert.deepEqual(times, [...new Set(times)].sort().reverse());

  await oldest.click();
  await heading(page, 'Order is Fraud').waitFor();
  const before = await sandbox.requests('orders');
  await page.getByRole('link', { name: 'back' }).click();
  const [latest] = await sandbox.received<{ pageInput: { after: string } }>(
    'orders',
    before.length + 1,
  );
  assert.equal(latest?.pageInput.after, '0');
  await oldest.waitFor();
});

test('a message that comes by itself takes nobody back to where they were before', async (t) => {
  const page = await visit(t, '/history', { member: MEMBER, provokes: /Failed to load resource/ });
  const latest = row(page, /Bought/).first();
  await latest.click();
  await page.waitForURL(/\/history\/order\//);
  await page.goBack();
  await page.route('**/graphql*', (route) =>
    route.fulfill({ status: 403, json: { incidentId: '7', errorCode: '15' } }),
  );
  await latest.hover();
  const message = page.getByRole('alertdialog');
  await until(async () => {
    await page.mouse.wheel(0, 1000);
    return (await message.count()) > 0 || undefined;
  }, 'A message');
  await press(message, 'OK');
  await page.waitForFunction(() => document.activeElement?.textContent?.includes('Bought'));
  assert.ok((await latest.boundingBox())!.y < 0);
});

test('a withdrawal that is held for review can be taken back', async (t) => {
  const page = await visit(t, '/history', { member: MEMBER, provokes: /Failed to load resource/ });
  await tab(page, 'Transaction').click();
  const withdrawals = row(page, /Withdrew TWD/);
  await withdrawals.filter({ hasText: '30,000' }).waitFor();
  const cancel = button(page, 'Cancel withdrawal').last();

  await sandbox.call('next', { field: 'cancelWithdraw', answer: 'lose' });
  await button(page, 'Cancel withdrawal').first().click();
  await press(page.getByRole('alertdialog'), 'Sure');
  await row(page, /Withdrew ETH.*Cancelled/s).waitFor();

  for (const [answer, says] of [
    [{ code: 7014, message: 'It has left already.' }, 'It has left already.'],
    [false, 'Failed'],
    [undefined, 'Withdrawal cancelled'],
  ] as const) {
    if (answer !== undefined) await sandbox.call('next', { field: 'cancelWithdraw', answer });
    await cancel.click();
    await press(page.getByRole('alertdialog'), 'Sure');
    await toast(page, says).waitFor();
  }
  await withdrawals.filter({ hasText: 'Cancelled' }).click();
  await heading(page, 'Transfer Cancelled').waitFor();
  await page.getByText('30,015 TWD').waitFor();
});

test('the records of a coin come by mail, for a year at most', async (t) => {
  const page = await visit(t, '/history', { member: MEMBER, device: 'desktop' });
  const open = async () => {
    await page.getByRole('link', { name: 'Export CSV' }).click();
    await press(page, 'Coin');
    await row(page, /^BTC/).click();
  };
  await open();
  await page.getByText('me***r@example.com').waitFor();
  await page.getByRole('radio', { name: 'Custom' }).click();
  const [from, to] = ['From', 'To'].map((name) => page.getByLabel(name, { exact: true }));
  await from!.fill('2024-02-01');
  assert.equal(await to!.inputValue(), '2025-01-31');
  await to!.fill('2024-01-31');
  await page.getByText('Start Time is greater than end time.').first().waitFor();
  assert.equal(await button(page, 'Export').isDisabled(), true);

  await page.getByRole('radio', { name: 'Past 1 M' }).click();
  await press(page, 'Export');
  await toast(page, 'Export successfully').waitFor();
  const { text } = await sandbox.letter('mail');
  assert.match(text, /Your BTC records/);

  await sandbox.call('next', {
    field: 'exportTransactionHistory',
    answer: { code: 9202, message: 'Not today.' },
  });
  await open();
  await page.getByRole('radio', { name: 'Past Year' }).click();
  await press(page, 'Export');
  await toast(page, 'Not today.').waitFor();
  await heading(page, 'History').waitFor();
});

test('who has done nothing yet reads so; going back leaves the hub', async (t) => {
  const page = await visit(t, '/profile', { member: 'empty@example.com', language: 'zh-TW' });
  await page.goto(`${sandbox.address}/history`);
  for (const name of ['轉帳', 'Ravilo', '鎖倉', '買賣']) {
    await tab(page, name).click();
    await page.getByText('無歷史紀錄').filter({ visible: true }).waitFor();
  }
  await page.goBack();
  await page.waitForURL(/profile/);
});

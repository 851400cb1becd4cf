import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { agreeAndSubmit, MEMBER, openTrade, orders, type } from './tradeForm.ts';
import { button, press, sandbox, visit } from './visit.ts';

const NO_ANSWER = /Failed to load resource/;

const RECEIPT = /\/history\/order\/./;

const LOST = [
  { side: 'sell', amount: '0.01 BTC', leadsTo: RECEIPT },
  { side: 'buy', amount: '1000 TWD', leadsTo: /\/pending_order/ },
] as const;

for (const { side, amount, leadsTo } of LOST) {
  test(`to ${side} ${amount} goes on when the answer gets lost, and is one order`, async (t) => {
    const page = await openTrade(t, `side=${side}&currency=BTC`, NO_ANSWER);
    await type(page, amount);
    if (side === 'buy') await page.getByRole('radio', { name: /\*9012/ }).click();
    await press(page, side);
    await sandbox.call('next', { field: side, answer: 'lose' });
    await agreeAndSubmit(page);
    if (side === 'sell') await press(page, 'Submit');
    await page.waitForURL(leadsTo);
    assert.equal((await orders(side)).length, 1);
  });
}

test('an order that never arrived is sent again only when the member agrees once more', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC', NO_ANSWER);
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  await sandbox.call('next', { field: 'buy', answer: 'drop' });
  await agreeAndSubmit(page);
  await page.getByText('Result Unknown').waitFor();
  await press(page, 'Check records');
  await page.waitForURL(/\/history\/order$/);
  await page.goBack();
  assert.ok(await button(page, 'Submit Order').isDisabled());
  assert.equal((await orders('buy')).length, 1);
  await agreeAndSubmit(page);
  await page.waitForURL(RECEIPT);
});

test('what the balance has come to cover is not left to pay at the bank', async (t) => {
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '3000' } });
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '10000 TWD');
  await page.getByRole('radio', { name: /\*9012/ }).click();
  await page.getByRole('switch').waitFor();
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '10000' } });
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.waitForURL(RECEIPT);
  const [{ paymentType, debit } = assert.fail()] = await orders('buy');
  assert.deepEqual([paymentType, debit], ['TWD_BALANCE', '0']);
});

/** Lets a page ask again at its interval, and get no answer however often it tries. */
async function losePoll(page: Page, field: string) {
  for (let tries = 0; tries < 3; tries += 1) {
    await sandbox.call('next', { field, answer: 'drop' });
  }
  await page.clock.fastForward(10_000);
  const message = page.getByRole('alert').filter({ hasText: /connection/ });
  await message.waitFor();
  await message.waitFor({ state: 'detached' });
}

test('a lost poll closes neither the form nor the barcodes at the counter', async (t) => {
  const visitor = { member: MEMBER, hurries: true, provokes: NO_ANSWER };
  const page = await visit(t, '/trade?side=buy&currency=BTC', visitor);
  await type(page, '10000 TWD');
  await losePoll(page, 'ticker');
  await page.getByRole('radio', { name: /Hi-Life/ }).click();
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.getByRole('timer').waitFor();
  await losePoll(page, 'order');
  await page.getByText('Amount Payable 10,020').waitFor();
});

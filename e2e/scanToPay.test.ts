import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode } from './member.ts';
import { heading, press, sandbox, visit } from './visit.ts';

const PAYER = 'member@example.com';
const AGENT = 'authenticator@example.com';

async function pay(page: Page) {
  await page.getByRole('checkbox').click();
  await press(page, 'Confirm');
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, code);
}

test('a merchant’s page sees the payment, and both sides return to the merchant', async (t) => {
  const merchant = await visit(t, '/payment/merchant/tea-house', { device: 'desktop' });
  await merchant.getByText('12.5 USDT').waitFor();
  const payer = await visit(t, '/payment/tea-house', { member: PAYER });
  await payer.getByText('1,830.25 USDT available').waitFor();
  await pay(payer);
  for (const page of [merchant, payer]) {
    await page.waitForURL(/thanks/);
    await heading(page, 'Thank you').waitFor();
  }
  await merchant.goBack();
  assert.equal(merchant.url(), 'about:blank', 'Nothing is left that would lead there again');
  const again = await visit(t, '/payment/tea-house', { member: PAYER });
  await again.getByText('Payment for this order has been completed.').waitFor();
});

test('a merchant’s page goes nowhere but to web pages, and stops asking', async (t) => {
  const page = await visit(t, '/payment/merchant/trap', { device: 'desktop', hurries: true });
  await page.getByText(/Pay by/).waitFor();
  await sandbox.call('set', { account: PAYER, pay: 'trap' });
  await page.clock.fastForward(3000);
  await page.getByText('Payment Successful').waitFor();
  const { length } = await sandbox.requests('zuvioPendingPaymentTransaction');
  await page.clock.fastForward(30_000);
  assert.match(page.url(), /trap$/);
  const requests = await sandbox.requests('zuvioPendingPaymentTransaction');
  assert.equal(requests.length, length);
});

test('a payment out of the history: the receipts of both sides agree', async (t) => {
  const provokes = /Failed to load resource/;
  const payer = await visit(t, '/history', { member: PAYER, provokes });
  await payer.getByRole('tab', { name: 'Pay', exact: true }).click();
  await payer.getByRole('button').filter({ hasText: 'Pending' }).click();
  // Whoever never had a coin has no record of it; whether that is enough is for the server to say.
  await sandbox.call('next', { field: 'asset', answer: null });
  await press(payer, 'Pay Now');
  await payer.getByText('0 USDT available').waitFor();
  // The answer gets lost: the payment must be found, not made again.
  await sandbox.call('next', { field: 'zuvioPayment', answer: 'lose' });
  await sandbox.call('next', { field: 'zuvioPaymentTransaction', answer: 'hold' });
  await pay(payer);
  await heading(payer, 'Success').waitFor();
  assert.equal((await sandbox.requests('zuvioPayment')).length, 1);

  const agent = await visit(t, '/history', { member: AGENT });
  await agent.getByRole('tab', { name: 'Pay', exact: true }).click();
  await agent.getByRole('tab', { name: 'Collection' }).click();
  await agent.getByRole('button').filter({ hasText: 'Collected USDT' }).first().click();
  for (const page of [payer, agent]) await page.getByText('2026-0045').last().waitFor();
  await agent.getByText('林美玲', { exact: true }).waitFor();
  await agent.getByText('8.1675 USDT').waitFor();

  // Whoever goes back finds nothing to pay, though the server hasn't told that yet.
  await payer.goBack();
  await payer.getByText('Payment for this order has been completed.').waitFor();
  await sandbox.call('release', {});
});

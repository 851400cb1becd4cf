import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { scan } from './scanner.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

const banner = (page: Page) => page.getByRole('link', { name: 'Pay now to complete the order' });

/** Somebody outside pays a member's order, or the market closes it. */
const settle = (account: string, order: string) => sandbox.call('set', { account, order });

/** Lets the page ask once more how the order stands, if it still does, and hear the answer. */
async function rest(page: Page) {
  await page.clock.runFor(4000);
  await page.evaluate(async () => (await fetch('/sandbox/outbox')).text());
}

/** From the market to the payment: BTC for 10,000 TWD, 3,000 of them out of the balance. */
async function buy(t: TestContext, device: 'phone' | 'desktop', method: RegExp) {
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '3000' } });
  const page = await visit(t, '/market', { device, member: MEMBER, hurries: true });
  if (device === 'phone') await page.getByRole('link').filter({ hasText: 'Bitcoin' }).click();
  await press(page, 'Buy');
  await page.getByRole('textbox', { name: 'TWD' }).fill('10000');
  await page.getByRole('radio', { name: method }).click();
  await button(page, 'Buy').last().click();
  await page.getByRole('checkbox').click();
  await press(page, 'Submit Order');
  await page.getByRole('timer').waitFor();
  return page;
}

for (const device of ['phone', 'desktop'] as const) {
  test(`from the market to the receipt (${device})`, async (t) => {
    const page = await buy(t, device, /\*9012/);
    const orders = await sandbox.requests<{ order: { debit: string } }>('buy');
    assert.deepEqual(
      orders.map(({ order }) => order.debit),
      ['3000'],
    );

    await page.getByText('Amount Payable 7,000 TWD').waitFor();
    await page.getByText(/^9527\d{10}$/).waitFor();
    assert.match(await page.getByRole('timer').innerText(), /^(10:00|09:5\d)$/);

    await settle(MEMBER, 'FINAL');
    await heading(page, 'Payment Successful').waitFor();
    await press(page, 'Go Back to Market');
    await rest(page);
    assert.equal(new URL(page.url()).pathname, '/market');
    assert.equal(await banner(page).count(), 0);
  });
}

test('a store can scan the order, which stays until the server has discarded it', async (t) => {
  const page = await buy(t, 'phone', /Hi-Life/);
  await page.getByText('Amount Payable 7,020 TWD').waitFor();
  const codes = page.getByRole('button', { name: /^Copy \w+$/ });
  const digits = await codes.allInnerTexts();
  assert.equal(digits.length, 3);
  for (const [index, value] of digits.entries()) {
    assert.equal(await scan(codes.nth(index).locator('..')), value);
  }

  async function discard() {
    await press(page, 'Discard');
    await press(page.getByRole('alertdialog'), 'Discard');
  }
  const REFUSALS = [
    { answer: { code: 7012, message: 'Not any more.' }, says: 'Not any more.' },
    { answer: false, says: 'Failed' },
  ];
  for (const { answer, says } of REFUSALS) {
    await sandbox.call('next', { field: 'cancelOrder', answer });
    await discard();
    await page.getByRole('alert').filter({ hasText: says }).waitFor();
    await page.getByRole('alert').waitFor({ state: 'detached' });
    await page.getByRole('timer').waitFor();
  }
  await discard();
  await heading(page, 'Payment Cancelled').waitFor();
  await page.goBack();
  await rest(page);
  await heading(page, 'Buy BTC').waitFor();
});

test('a member of whom the server has no records buys at a store', async (t) => {
  const page = await visit(t, '/trade?side=buy&currency=BTC', { member: 'empty@example.com' });
  await page.getByRole('textbox', { name: 'TWD' }).fill('1000');
  await page.getByRole('radio', { name: /Hi-Life/ }).click();
  await press(page, 'Buy');
  await page.getByRole('checkbox').click();
  await press(page, 'Submit Order');
  await page.getByText('Amount Payable 1,020 TWD').waitFor();
});

test('the market leads back to an order that awaits its payment, and shows its receipt', async (t) => {
  const account = 'pending@example.com';
  const page = await visit(t, '/market', { member: account });
  await banner(page).click();
  await page.getByText('Amount Payable 10,000 TWD').waitFor();
  await press(page, 'Go Back to Market');
  await banner(page).waitFor();
  await settle(account, 'FINAL');
  await heading(page, 'Payment Successful').waitFor();
});

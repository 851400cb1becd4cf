import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import { button, heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';
const PRODUCT = 'BTC30-0112';

const move = (stage: string) => sandbox.call('set', { product: { id: PRODUCT, stage } });

/** Types an amount for a product, and agrees to what follows from it. */
async function agree(t: TestContext, provokes?: RegExp) {
  const page = await visit(t, `/yield/subscribe/${PRODUCT}`, { member: MEMBER, provokes });
  await page.getByRole('textbox', { name: 'BTC' }).fill('0.1');
  await page.getByText('0.00028767 BTC').waitFor();
  await press(page, 'Preview');
  await heading(page, 'Confirmation').waitFor();
  await page.getByRole('checkbox').click();
  return page;
}

test('a subscription runs, renews as chosen until that is locked, and is paid out', async (t) => {
  const page = await agree(t, /ERR_/);
  await press(page, 'Confirm');
  await heading(page, 'Subscription Detail').waitFor();
  await page.getByText('0.00028767 BTC').waitFor();

  await move('running');
  await page.goto(`${sandbox.address}/yield`);
  await press(page, 'My Subscription');
  const run = await page.locator('[aria-valuemax="30"]').first().getAttribute('aria-valuenow');
  assert.match(run!, /^1[456]$/);
  await page.getByText('0.1 BTC', { exact: true }).waitFor();

  const choice = page.getByRole('switch', { name: 'Renew subscription' }).last();
  await choice.click();
  await press(page, 'Yes');
  const renewed = page.getByRole('switch', { name: 'Renew subscription', checked: true });
  await renewed.waitFor();
  await sandbox.call('next', { field: 'updateSubscribeLending', answer: 'lose' });
  await choice.click();
  await press(page, 'Yes');
  await renewed.waitFor({ state: 'detached' });
  await sandbox.call('set', { product: { id: 'BTC30-0111', stage: 'locked' } });
  await choice.click();
  await press(page, 'Yes');
  await page.getByText('The choice to renew can no longer be changed.').waitFor();
  assert.ok(!(await choice.isChecked()));

  await move('finished');
  await page.goto(`${sandbox.address}/yield/subscribe/${PRODUCT}`);
  await page.getByText('Sorry, this product is not available now.').waitFor();
  await page.goto(`${sandbox.address}/asset`);
  await page.getByText('0.18448767').first().waitFor();
});

test('an answer that got lost leads to one subscription', async (t) => {
  const page = await agree(t, /ERR_/);
  // On the way back a part is refused, and the form keeps what was typed.
  const later = { code: 7000, message: 'Later.' };
  await sandbox.call('next', { field: 'lendingFunding', answer: later });
  await page.goBack();
  await page.getByText('Later.').waitFor();
  await press(page, 'Preview');
  await page.getByRole('checkbox').click();
  await sandbox.call('next', { field: 'subscribeLending', answer: 'lose' });
  await press(page, 'Confirm');
  await heading(page, 'Subscription Detail').waitFor();
  assert.equal((await sandbox.requests('subscribeLending')).length, 1);
});

test('who can not be told how it went looks first, and subscribes once', async (t) => {
  await sandbox.call('set', { account: MEMBER, balances: { BTC: '1' } });
  const page = await agree(t, /ERR_/);
  const later = { code: 7000, message: 'Later.' };
  await sandbox.call('next', { field: 'subscribeLending', answer: 'lose' });
  await sandbox.call('next', { field: 'lendingSubscriptions', answer: { delay: 0 } });
  await sandbox.call('next', { field: 'lendingSubscriptions', answer: later });
  await press(page, 'Confirm');
  await page.getByText('Result Unknown').waitFor();
  await press(page, 'Close');
  assert.ok(await button(page, 'Confirm').isDisabled());
  // A fresh form knows of it, too.
  await page.goBack();
  await page.getByText('Subscribed: 0.1 BTC').waitFor();
  await press(page, 'Preview');
  await page.getByRole('checkbox').click();
  await press(page, 'Confirm');
  await press(page, 'Show it');
  await heading(page, 'Subscription Detail').waitFor();
  assert.equal((await sandbox.requests('subscribeLending')).length, 1);
});

test('a product that asks for a stake leads there', async (t) => {
  const page = await visit(t, '/yield', { member: MEMBER });
  await page.getByText('USDT90-0054').waitFor();
  // Whoever has neither subscribed nor staked before may have no record of either.
  await sandbox.call('next', { field: 'lendingFunding', answer: null });
  await sandbox.call('next', { field: 'memberMetrics', answer: null });
  await button(page, 'Subscribe').nth(2).click();
  await page.getByRole('textbox', { name: 'USDT' }).fill('150');
  await press(page, 'Preview');
  await page.getByText('The input should be multiple of the minimum amount').waitFor();
  await press(page, 'OK');
  await page.getByRole('textbox', { name: 'USDT' }).fill('200');
  await press(page, 'Preview');
  await press(page, 'Stake Now');
  await heading(page, 'Stake QOX').waitFor();
});

test('visitors see the products by kind and coin', async (t) => {
  const page = await visit(t, '/yield', { device: 'desktop' });
  await page.getByText('ETH30-0108').waitFor();
  await press(page, 'Search a Coin');
  await press(page, 'BTC Bitcoin');
  await page.getByText('ETH30-0108').waitFor({ state: 'detached' });
  await page.getByText(PRODUCT).waitFor();
  await page.getByRole('tab', { name: 'Orbela' }).click();
  await page.getByText('No available products, more products on the way!').waitFor();
  await press(page, 'Clear');
  await page.getByText('ORB-USDT-22').waitFor();
  await press(page, 'Subscribe');
  await page.waitForURL(/sign_in/);
});

test('a product is introduced, and leads back into itself', async (t) => {
  const page = await visit(t, '/yield', { member: MEMBER });
  const epoch = await sandbox.call('beacon/api/v1/epoch/latest');
  await page.route(/beacon\.explorer/, (route) =>
    route.fulfill({ json: epoch, headers: { 'Access-Control-Allow-Origin': '*' } }),
  );
  await page.getByRole('link', { name: 'Know More' }).nth(1).click();
  await page.getByText('34,512,807 ETH').waitFor();
  await button(page, 'Subscribe').last().click();
  await heading(page, 'Earn ETH').waitFor();
});

import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { button, heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

type Plan = { member?: string; provokes?: RegExp };

/** Sets up a plan, up to the last press. */
async function prepare(t: TestContext, { member = MEMBER, provokes }: Plan = {}) {
  const page = await visit(t, '/recurring_requests', { member, provokes });
  await press(page, 'Set Up Recurring');
  await press(page, 'Spend, USDC');
  await press(page, 'TWD New Taiwan Dollar');
  const amount = page.getByRole('textbox', { name: 'Amount per Order' });
  await amount.fill('99');
  await press(page, 'Preview Request');
  await page.getByText('Input amount must be greater than 100 TWD').waitFor();
  await press(page, 'OK');
  await amount.fill('500');
  await press(page, 'Frequency, Weekly, Sunday');
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await page.getByRole('radio', { name: 'Friday' }).click();
  await press(page, 'Done');
  await press(page, 'Preview Request');
  await page.getByRole('checkbox').click();
  return page;
}

test('a weekly plan buys, tells of it, and ends', async (t) => {
  const page = await prepare(t);
  await press(page, 'Submit Request');
  await page.getByText('Your request has been created.').waitFor();
  const [sent] = await sandbox.requests('createRecurringOrder');
  assert.deepEqual(sent, {
    market: 'btctwd',
    frequencyType: 'weekly',
    frequencyValue: 'friday',
    funds: '500',
  });
  await sandbox.call('set', { account: MEMBER, runPlans: 1 });
  await page.getByText('Weekly, Friday, 10:00-11:00').click();
  await page.getByText('1 Records').click();
  await page.getByText('Completed').waitFor();
  await page.goBack();
  await press(page, 'Terminate Request');
  await press(page, 'Terminate');
  await page.getByText('Your request has been terminated.').waitFor();
  await page.getByText('Weekly, Friday, 10:00-11:00').waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Terminated Requests' }).click();
  await page.getByText('Weekly, Friday, 10:00-11:00').waitFor();
});

test('a member of whom the server has no records makes a plan', async (t) => {
  const page = await prepare(t, { member: 'empty@example.com' });
  await press(page, 'Submit Request');
  await page.getByText('Your request has been created.').waitFor();
});

test('an answer that got lost leads to one plan', async (t) => {
  const page = await prepare(t, { provokes: /ERR_/ });
  await sandbox.call('next', { field: 'createRecurringOrder', answer: 'lose' });
  await press(page, 'Submit Request');
  await page.getByText('Your request has been created.').waitFor();
  assert.equal((await sandbox.requests('createRecurringOrder')).length, 1);
});

/** Opens the form for a new plan, whose two prices end as told. */
async function openWithPrices(t: TestContext, answer: unknown) {
  const page = await visit(t, '/recurring_requests', { member: MEMBER });
  await heading(page, 'Recurring Orders').waitFor();
  await page.getByText('BTC/TWD').waitFor();
  await sandbox.received('ticker');
  await sandbox.call('next', { field: 'ticker', answer });
  await sandbox.call('next', { field: 'ticker', answer });
  await press(page, 'Set Up Recurring');
  return page;
}

test('without the price of what is spent nothing is previewed', async (t) => {
  const page = await openWithPrices(t, 'hold');
  await sandbox.received('ticker', 3);
  assert.ok(await button(page, 'Preview Request').isDisabled());
  await sandbox.call('release', {});
  await press(page, 'Preview Request');
  await page.getByText(/Input amount must be greater than 3\.\d+\sUSDC/).waitFor();
});

test('a form whose prices are refused says so and asks again', async (t) => {
  const page = await openWithPrices(t, { code: 7000, message: 'Later.' });
  await page.getByRole('alert').filter({ hasText: 'Later.' }).waitFor();
  await press(page, 'Please Retry');
  await press(page, 'Preview Request');
  await page.getByText(/Input amount must be greater than 3\.\d+\sUSDC/).waitFor();
});

import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { button, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

/** Opens the form to trade a coin. */
async function openTrade(t: TestContext, query: string) {
  const page = await visit(t, `/trade?${query}`, { member: MEMBER });
  await page.getByText(/^1 \w+ = /).waitFor();
  return page;
}

/** Types an amount such as "1000 TWD". */
async function type(page: Page, amount: string) {
  const [value = '', unit] = amount.split(' ');
  await page.getByRole('textbox', { name: unit }).fill(value);
}

async function agreeAndSubmit(page: Page) {
  await page.getByRole('checkbox').click();
  await press(page, 'Submit Order');
}

interface Order {
  baseAmount: { value: string; currency: string };
  quoteAmount: { value: string; currency: string };
  price: string;
  fixedAmount: string;
  paymentType: string;
  debit: string;
}

/** The orders that the server has received, newest first. */
async function orders(field: 'buy' | 'sell') {
  const requests = await sandbox.requests<{ order: Order }>(field);
  return requests.map(({ order }) => order);
}

test('a buy takes what the balance holds, and leaves the rest to pay', async (t) => {
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '3000' } });
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '10000 TWD');
  await page.getByRole('radio', { name: /Hi-Life/ }).click();
  await press(page, 'Buy');
  await page.getByText('7,020 TWD').waitFor();
  await agreeAndSubmit(page);
  await page.getByText('Amount Payable 7,020 TWD').waitFor();

  const [order, ...others] = await orders('buy');
  assert.equal(others.length, 0);
  const { baseAmount, price, ...terms } = order!;
  assert.deepEqual(terms, {
    quoteAmount: { value: '10000', currency: 'TWD' },
    fixedAmount: 'funds',
    paymentType: 'HILIFE',
    debit: '3000',
  });
  assert.equal(Number(baseAmount.value), Math.floor((10_000 / Number(price)) * 1e8) / 1e8);
});

test('a sale asks first, and a press too many sells nothing twice', async (t) => {
  const page = await openTrade(t, 'side=sell&currency=BTC');
  await type(page, '0.01 BTC');
  await press(page, 'Sell');
  await agreeAndSubmit(page);
  await page.getByText('Are you sure you want to sell 0.01 BTC?').waitFor();
  await press(page, 'Cancel');
  assert.deepEqual(await orders('sell'), []);

  await press(page, 'Submit Order');
  await button(page, 'Submit').dblclick();
  await page.waitForURL(/\/history\/order\//);
  const [order, ...others] = await orders('sell');
  assert.equal(others.length, 0);
  const { price, quoteAmount, ...terms } = order!;
  assert.deepEqual(terms, {
    baseAmount: { value: '0.01', currency: 'BTC' },
    fixedAmount: 'volume',
    paymentType: 'TWD_BALANCE',
    debit: '0',
  });
  assert.equal(Number(quoteAmount.value).toFixed(2), (Number(price) / 100).toFixed(2));
});

test('a sale waits for the limits of its market', async (t) => {
  const page = await openTrade(t, 'side=sell&currency=BTC');
  await type(page, '0.01 BTC');
  await sandbox.call('next', { field: 'market', answer: { delay: 1500 } });
  await press(page, 'Sell');
  await agreeAndSubmit(page);
  await press(page, 'Submit');
  await page.waitForURL(/\/history\/order\//);
});

test('who goes back while an order is sent finds the form under the receipt', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  await sandbox.call('next', { field: 'buy', answer: { delay: 1500 } });
  await agreeAndSubmit(page);
  await page.goBack();
  await page.waitForURL(/\/history\/order\//);
  await page.goBack();
  await page.getByRole('heading', { name: 'Buy BTC' }).waitFor();
});

const REFUSALS = [
  { side: 'Buy', amount: '0.00001 BTC', says: /cannot be lower than 0.00006 BTC$/ },
  { side: 'Buy', amount: '1 BTC', says: /cannot be higher than 0.9 BTC$/ },
  { side: 'Sell', amount: '0.2 BTC', says: 'Balance Not Enough' },
];

for (const { side, amount, says } of REFUSALS) {
  test(`to ${side.toLowerCase()} ${amount} is refused, in words of its own`, async (t) => {
    const page = await openTrade(t, `side=${side.toLowerCase()}&currency=BTC`);
    await type(page, amount);
    if (side === 'Buy') await page.getByRole('radio', { name: /\*9012/ }).click();
    await press(page, side);
    await page.getByRole('alertdialog').getByText(says).waitFor();
    await press(page, 'OK');
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });
    await page.getByRole('heading', { name: `${side} BTC` }).waitFor();
  });
}

test('an order that the server leaves open is no success, and can be sent again', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  await page.getByRole('checkbox').click();
  const failure = { code: 'INTERNAL_SERVER_ERROR', message: 'Something broke' };
  for (const [answer, says] of [
    [null, /connection/i],
    [failure, 'Something broke'],
  ] as const) {
    await sandbox.call('next', { field: 'buy', answer });
    await press(page, 'Submit Order');
    await page.getByRole('alert').filter({ hasText: says }).waitFor();
  }
  await press(page, 'Submit Order');
  await page.waitForURL(/\/history\/order\//);
});

test('a bank that refuses the payment is heard, and the order has its receipt', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=ETH');
  await type(page, '60000 TWD');
  await page.getByRole('radio', { name: /LINE Bank/ }).click();
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.getByRole('alert').filter({ hasText: 'does not hold enough money' }).waitFor();
  await page.waitForURL(/\/history\/order\//);
});

test('whatever was chosen before, a coin is paid with its own balance', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await page.getByRole('radio', { name: /\*9012/ }).click();
  await press(page, 'TWD');
  await press(page, 'USDT Tether');
  await press(page, 'BTC');
  await press(page, 'ETH Ethereum');
  await page.getByText(/^1 ETH = .* USDT$/).waitFor();
  await press(page, 'Max');
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.waitForURL(/\/history\/order\//);
  const [{ quoteAmount, paymentType, debit } = assert.fail()] = await orders('buy');
  assert.deepEqual(quoteAmount, { value: '1830.25', currency: 'USDT' });
  assert.deepEqual([paymentType, debit], ['TWD_BALANCE', '0']);
});

test('an order in USD closes the TWD market for a day', async (t) => {
  const page = await openTrade(t, 'side=sell&currency=BTC');
  await press(page, 'TWD');
  await press(page, 'USD US Dollar');
  await type(page, '100 USD');
  await press(page, 'Sell');
  await agreeAndSubmit(page);
  await press(page, 'Submit');
  await page.waitForURL(/\/history\/order\//);
  await page.goto(new URL('/trade?side=buy&currency=BTC', page.url()).href);
  await type(page, '1000 TWD');
  await page.getByText('Trade suspended. Know More >').click();
  await page.getByText('Trade Suspended', { exact: true }).waitFor();
  await press(page, 'OK');
  assert.ok(await button(page, 'Buy').isDisabled());
});

test('the address of a confirmation knows no order, and leads to the market', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await page.goto(
    new URL('/trade/detail?side=buy&base=BTC&quote=TWD&lockedAmount=1&price=1', page.url()).href,
  );
  await page.waitForURL(/\/market/);
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { agreeAndSubmit, openTrade, type } from './tradeForm.ts';
import { button, press, sandbox } from './visit.ts';

const REFUSALS = [
  { side: 'Buy', amount: '0.00001 BTC', says: /cannot be lower than 0.00006\sBTC$/ },
  { side: 'Buy', amount: '1 BTC', says: /cannot be higher than 0.9\sBTC$/ },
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

test('a refused order leaves everything as it was, to be sent again', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  const refusal = { code: 7008, message: 'The price has changed.' };
  await sandbox.call('next', { field: 'buy', answer: refusal });
  await agreeAndSubmit(page);
  await page.getByRole('alert').filter({ hasText: refusal.message }).waitFor();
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

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { agreeAndSubmit, MEMBER, openTrade, orders, type } from './tradeForm.ts';
import { button, heading, press, sandbox } from './visit.ts';

test('a buy takes what the balance holds, and leaves the rest to pay', async (t) => {
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '3000' } });
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '2500 TWD');
  // Who comes back by the keyboard types over what is there.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.type('10000');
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

test('an amount is what was typed, also by an input method that composes it', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  const field = page.getByRole('textbox', { name: 'TWD' });
  await field.click();
  const method = await page.context().newCDPSession(page);
  for (const text of ['１', '１２', '１２３']) {
    const end = text.length;
    const composed = { text, selectionStart: end, selectionEnd: end };
    await method.send('Input.imeSetComposition', composed);
  }
  await method.send('Input.insertText', { text: '１２３' });
  await page.keyboard.type('.5');
  assert.equal(await field.inputValue(), '123.');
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
  await sandbox.call('next', { field: 'market', answer: 'hold' });
  await press(page, 'Sell');
  await page.getByRole('checkbox').click();
  await sandbox.received('market');
  assert.ok(await button(page, 'Submit Order').isDisabled());
  await sandbox.call('release', {});
  await press(page, 'Submit Order');
  await press(page, 'Submit');
  await page.waitForURL(/\/history\/order\//);
});

test('who goes back while an order is sent finds the form under the receipt', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  await sandbox.call('next', { field: 'buy', answer: 'hold' });
  await agreeAndSubmit(page);
  await sandbox.received('buy');
  await page.goBack();
  await sandbox.call('release', {});
  await page.waitForURL(/\/history\/order\//);
  await page.goBack();
  await heading(page, 'Buy BTC').waitFor();
});

test('whatever was chosen before, a coin is paid with its own balance', async (t) => {
  const page = await openTrade(t, 'side=buy&currency=BTC');
  await page.getByRole('radio', { name: /\*9012/ }).click();
  await press(page, 'TWD');
  await press(page, 'USDT Tether');
  await press(page, 'BTC');
  await press(page, 'ETH Ethereum');
  await page.getByText(/^1\sETH = .*\sUSDT$/).waitFor();
  await press(page, 'Max');
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.waitForURL(/\/history\/order\//);
  const [{ quoteAmount, paymentType, debit } = assert.fail()] = await orders('buy');
  assert.deepEqual(quoteAmount, { value: '1830.25', currency: 'USDT' });
  assert.deepEqual([paymentType, debit], ['TWD_BALANCE', '0']);
});

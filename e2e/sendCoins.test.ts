import assert from 'node:assert/strict';
import { test } from 'node:test';
import { showToCamera } from './camera.ts';
import { enterCode } from './member.ts';
import { balanceOf, confirm, openAsset, sendTo } from './sendCoins.ts';
import { button, press, sandbox } from './visit.ts';

const RECEIPT = /\/history\/transaction\/./;
const NO_ANSWER = /Failed to load resource/;

test('coins go to a new contact, which took both codes', async (t) => {
  const page = await openAsset(t, 'BTC');
  await press(page, 'Withdraw');
  await page.getByText('Add New Contact').click();
  await page.getByPlaceholder('Name').fill('My exchange');
  await page.getByPlaceholder(/BTC address/).fill('bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4');
  await press(page, 'Save');
  await page.getByText('Protocol is mandatory').waitFor();
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'BTC', exact: true }).click();
  await press(page, 'Save');

  const [mailed, factor] = [
    page.getByPlaceholder('000000').first(),
    page.getByPlaceholder('000000').last(),
  ];
  await button(page, 'Get Code').first().click();
  await mailed.fill((await sandbox.letter('mail')).code!);
  await button(page, 'Get Code').click();
  await factor.fill((await sandbox.letter('sms')).code!);
  await press(page, 'Submit');

  await sendTo(page, 'My exchange', '0.01');
  await enterCode(page, (await sandbox.letter('sms')).code!);
  await page.waitForURL(RECEIPT);
  await page.getByText('0.0098 BTC').waitFor();
  const [{ transactionInput } = assert.fail()] = await sandbox.requests<{
    transactionInput: object;
  }>('withdraw');
  assert.equal((transactionInput as { amount: string }).amount, '0.01000000');
  assert.equal(await balanceOf('BTC'), '0.1742');
  await page.goBack();
  await page.getByText('0.1742 BTC', { exact: true }).waitFor();
});

test('an address is scanned, without what the wallet that shows it adds', async (t) => {
  const address = 'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4';
  showToCamera(`bitcoin:${address}?amount=0.1`);
  const page = await openAsset(t, 'BTC');
  await press(page, 'Withdraw');
  await page.getByText('Add New Contact').click();
  await press(page, 'Scan a BTC address');
  await page.waitForURL(/qrcode_scanner/);
  await page.waitForURL(/\/contact\/add/);
  assert.equal(await page.getByPlaceholder(/BTC address/).inputValue(), address);
});

test('what can’t be sent is refused in its own words, and nothing leaves', async (t) => {
  const page = await openAsset(t, 'BTC');
  await press(page, 'Withdraw');
  await page.getByText('Hardware wallet').click();
  const amount = page.getByRole('textbox', { name: 'BTC' });
  await amount.fill('0.2');
  await press(page, 'Withdraw');
  await page.getByText('Balance Not Enough').waitFor();
  await press(page, 'OK');
  await amount.fill('0.01');
  // The fee that the form knew is none to agree to.
  const later = { code: 7000, message: 'Later.' };
  await sandbox.call('next', { field: 'withdrawalFees', answer: later });
  await press(page, 'Withdraw');
  await press(page, 'Please Retry');
  await confirm(page);

  await enterCode(page, '000000');
  await page.getByText('Wrong code.').waitFor();
  await sandbox.call('set', { suspended: 'btc' });
  await enterCode(page, '123456');
  await page.getByText(/BTC is suspended for BTC/).waitFor();
  assert.equal(await balanceOf('BTC'), '0.1842');
});

test('a withdrawal whose answer gets lost is found again', async (t) => {
  const page = await openAsset(t, 'BTC', NO_ANSWER);
  await press(page, 'Withdraw');
  await sendTo(page, 'Hardware wallet', '0.01');
  await sandbox.call('next', { field: 'withdraw', answer: 'lose' });
  await enterCode(page, '123456');
  await page.waitForURL(RECEIPT);
  assert.equal(await balanceOf('BTC'), '0.1742');
});

test('one that never arrived is sent again only when the member agrees once more', async (t) => {
  const page = await openAsset(t, 'BTC', NO_ANSWER);
  await press(page, 'Withdraw');
  await sendTo(page, 'Hardware wallet', '0.01');
  await sandbox.call('next', { field: 'withdraw', answer: 'drop' });
  await enterCode(page, '123456');
  await page.getByText('Result Unknown').waitFor();
  await press(page.getByRole('alertdialog'), 'Close');
  assert.ok(await button(page, 'Submit Transaction').isDisabled());
  assert.equal(await balanceOf('BTC'), '0.1842');
  await confirm(page);
  await enterCode(page, '123456');
  await page.waitForURL(RECEIPT);
  assert.equal(await balanceOf('BTC'), '0.1742');
});

test('whoever sends to the DeFi product agrees to its contract first', async (t) => {
  const page = await openAsset(t, 'BTC');
  await press(page, 'Withdraw');
  await sendTo(page, 'Orbela', '0.01');
  assert.ok(await button(page, 'Submit').isDisabled());
  await page.getByRole('checkbox', { name: /terms and conditions/ }).click();
  await press(page, 'Submit');
  await enterCode(page, '123456');
  await page.waitForURL(RECEIPT);
  await page.goBack();
  await page.getByText('0.1742 BTC', { exact: true }).waitFor();
});

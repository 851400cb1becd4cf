import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, heading, press, sandbox, visit } from './visit.ts';

const member = 'member@example.com';

test('a USD account is changed, refused and bound again', async (t) => {
  const page = await visit(t, '/profile/payment_methods', { member });
  await press(page, 'Union Bank of Taiwan.*');
  await press(page, 'USD bank account.*Change.*');
  await press(page.getByRole('alertdialog'), 'Change');
  await press(page, 'Bank Branch Name.*');
  await press(page, '0054 .*');
  const number = page.getByLabel('Bank Account Number');
  await number.fill('00540099999');
  await press(page, 'Submit');
  await page.getByText('Account number must be 12 digits').first().waitFor();
  await press(page, 'OK');
  await number.fill('888123456789');
  await press(page, 'Submit');
  await page
    .getByText(/foreign currency \(USD\) bank account numbers only/)
    .first()
    .waitFor();
  await press(page, 'OK');
  await number.fill(' 005400999999');
  const answer = { code: 7000, message: 'Not today.' };
  await sandbox.call('next', { field: 'updateBankAccount', answer });
  await press(page, 'Submit');
  await page.getByRole('alert').filter({ hasText: 'Not today.' }).waitFor();
  await press(page, 'Submit');
  await page.getByText(/Please allow 2-3 business days/).waitFor();
  const [{ bankAccountInput }] = await sandbox.requests<any>('updateBankAccount');
  assert.deepEqual(bankAccountInput, {
    type: 'usd',
    bankBranchCode: '0054',
    bankAccountNumber: '005400999999',
  });

  await sandbox.call('set', { account: member, banks: { USD: 'REJECTED' } });
  await page.reload();
  await page.getByText(/is unmatched with the bank’s records/).waitFor();
  await press(page, 'USD bank account.*Change.*');
  await button(page, 'Cancel').waitFor();
});

test('a LINE Bank account goes once the server says so', async (t) => {
  const page = await visit(t, '/profile/payment_methods/account_binding', { member });
  await sandbox.call('next', { field: 'lineBankDeleteBinding', answer: false });
  for (const says of ['Something Wrong', 'Account binding deleted.']) {
    await press(page, 'Remove');
    await press(page.getByRole('alertdialog'), 'Delete');
    await page.getByText(says).waitFor();
  }
  await page.getByText('No data yet').waitFor();
});

test('whoever awaits a payment changes no bank account, and hears why', async (t) => {
  const page = await visit(t, '/bank/account', { member: 'pending@example.com' });
  await press(page, 'Change your Bank Account');
  await press(page, 'View Order');
  await heading(page, 'Order Detail').waitFor();
});

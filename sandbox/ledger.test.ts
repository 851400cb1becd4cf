/*
 * Checks the ledger through one account in three currencies: refusals first, then a payout, a
 * send, a receipt and a cancellation. Each step builds on the balances the one before has left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openAccount } from './accounts.ts';
import { holdingOf } from './holdings.ts';
import { giveBack, receive, spend, transactionsOf } from './ledger.ts';

test('money moves with its fee or not at all, and comes back whole', () => {
  const owns = { USD: '100', TWD: '20', BTC: '0.5' };
  const account = openAccount({ email: 'a@example.com', shows: '', name: '', owns });
  const held = () => Object.keys(owns).map((currency) => holdingOf(account, currency).balance);
  const payOut = (value: string, fee: string) =>
    spend(account, { type: 'FIAT_WITHDRAWAL', currency: 'USD', value, fee });
  const recipient = { email: 'b@example.com', address: undefined };
  const send = (value: string) =>
    spend(account, { type: 'EXTERNAL_SEND', currency: 'BTC', value, fee: '0.1', recipient });

  // The 60 USD are there, but the fee of 21 exceeds the 20 TWD; neither may move.
  assert.throws(() => payOut('60', '21'), /Balance Not Enough/);
  // With its fee of 0.1 this takes 0.51 of 0.5 BTC.
  assert.throws(() => send('0.41'), /Balance Not Enough/);
  assert.throws(() => send('-1'), /no amount/);
  assert.deepEqual([held(), transactionsOf(account)], [['100', '20', '0.5'], []]);

  const payout = payOut('60', '15');
  // Takes exactly the whole 0.5 BTC, which is allowed.
  assert.deepEqual(send('0.4').recipient, { email: 'b@example.com', address: null });
  receive(account, { type: 'INTERNAL_RECEIVE', currency: 'BTC', value: '0.00000001' });
  assert.deepEqual(held(), ['40', '5', '0.00000001']);
  giveBack(account, payout);
  assert.deepEqual(held(), ['100', '20', '0.00000001']);
  // The cancelled payout keeps its place, as the order follows createdAt.
  assert.deepEqual(
    transactionsOf(account).map(({ type, status }) => `${type} ${status}`),
    ['INTERNAL_RECEIVE FINAL', 'EXTERNAL_SEND FINAL', 'FIAT_WITHDRAWAL CANCELLED'],
  );
});

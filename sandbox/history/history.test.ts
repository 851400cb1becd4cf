import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DAY } from '../market/prices.ts';
import { openTestClient } from '../testClient.ts';

const LIST = '{ me { transactions { id status } fiatAsset(currency: TWD) { balance } } }';

test('only what is held for review comes back, with its fee', async () => {
  const client = await openTestClient();
  await client.signIn('member@example.com');
  const read = async () => (await client.operate(LIST)).data?.me;
  const cancel = (uuid: string) =>
    client.operate(`mutation { cancelWithdraw(cancelWithdrawInput: { uuid: "${uuid}" }) }`);

  const { transactions, fiatAsset } = await read();
  const [, held] = transactions.filter(({ status }: { status: string }) => status === 'SUSPECT');
  assert.equal((await cancel(held.id)).data?.cancelWithdraw, true);
  assert.equal((await cancel(held.id)).errors?.[0]?.code, 7014);
  assert.equal(Number((await read()).fiatAsset.balance), Number(fiatAsset.balance) + 30_015);
});

test('records come by mail, for a year at most', async () => {
  const client = await openTestClient();
  await client.signIn('member@example.com');
  const start = Math.floor(Date.now() / 1000) - 1000;
  const order = (currency: string, days: number) => {
    const input = `{ currency: ${currency}, startTime: ${start}, endTime: ${start + (days * DAY) / 1000 - 1} }`;
    return client.operate(
      `mutation { exportTransactionHistory(exportTransactionHistoryInput: ${input}) }`,
    );
  };
  assert.equal((await order('BTC', 366)).data?.exportTransactionHistory, true);
  assert.equal((await order('BTC', 367)).errors?.[0]?.code, 9201);
  assert.equal((await order('XTZ', 1)).errors?.[0]?.code, 9202);
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient } from '../testClient.ts';

const client = await openTestClient();
const pushToken = 'ExponentPushToken[test]';

const send = (field: string, input: object, selection = '') =>
  client.operate(
    `mutation ($input: ${field[0]!.toUpperCase()}${field.slice(1)}Input!) {
      ${field}(targetPriceAlertInput: $input) ${selection}
    }`,
    { input: { pushToken, ...input } },
  );

const set = (price: string) =>
  send(
    'createTargetPriceAlert',
    { baseCurrency: 'BTC', quoteCurrency: 'TWD', type: 'BUY', price },
    '{ id }',
  );

async function prices() {
  const query = `{ allTargetPriceAlert(pushToken: "${pushToken}") { type price } }`;
  const { data } = await client.operate(query);
  return data?.allTargetPriceAlert.map(
    ({ type, price }: { type: string; price: string }) => type + price,
  );
}

test('a device sets, changes and deletes its alerts, and is told once of a reached price', async () => {
  await client.operate(`mutation { updatePushToken(pushToken: "${pushToken}") }`);
  const id: string = (await set('10')).data?.createTargetPriceAlert.id;
  await send('updateTargetPriceAlert', { id, type: 'SELL', price: '12' }, '{ id }');
  assert.deepEqual(await prices(), ['SELL12']);
  const stranger = { id, pushToken: 'another' };
  assert.equal((await send('deleteTargetPriceAlert', stranger)).errors?.[0]?.code, 404);
  await send('deleteTargetPriceAlert', { id });
  assert.deepEqual(await prices(), []);

  await set('10');
  await client.outside('set', { reachPrices: true });
  assert.deepEqual(await prices(), ['BUY10'], 'A device without pushes keeps its alert');
  const flags = `{ pushToken: "${pushToken}", targetPriceAlert: true }`;
  await client.operate(
    `mutation { updatePushNotificationFlags(pushNotificationFlagsInput: ${flags}) }`,
  );
  await client.outside('set', { reachPrices: true });
  await client.outside('set', { reachPrices: true });
  assert.deepEqual(await prices(), []);
  const pushes = await client.ask<{ to: string; text: string }[]>('/sandbox/outbox');
  assert.deepEqual(
    pushes.map(({ to, text }) => [to, text]),
    [[pushToken, 'The buy price of BTC has reached 10 TWD.']],
  );
});

test('the twenty-first alert is refused in words', async () => {
  for (let count = 0; count < 20; count += 1) assert.ok((await set(`${count + 1}`)).data);
  assert.equal((await set('21')).errors?.[0]?.message, 'You can set up to 20 alerts.');
});

import assert from 'node:assert/strict';
import { createHmac } from 'node:crypto';
import { test } from 'node:test';
import { WebSocket } from 'ws';
import { CLIENT_ID } from './brokerage.ts';
import { openTestClient } from './testClient.ts';

const client = await openTestClient();

/** A socket whose messages of a kind can be awaited one by one. */
async function connect() {
  const socket = new WebSocket(`${client.address.replace('http', 'ws')}/ws`);
  const messages: Record<string, any>[] = [];
  const waiting = new Set<() => void>();
  socket.on('message', (data: Buffer) => {
    messages.push(JSON.parse(data.toString()));
    waiting.forEach((check) => check());
  });
  await new Promise((open) => socket.on('open', open));
  return {
    socket,
    send: (message: object) => socket.send(JSON.stringify(message)),
    next: (kind: object) =>
      new Promise<Record<string, any>>((found) => {
        const check = () => {
          const index = messages.findIndex((message) =>
            Object.entries(kind).every(([key, value]) => message[key] === value),
          );
          if (index < 0) return;
          waiting.delete(check);
          found(messages.splice(index, 1)[0]!);
        };
        waiting.add(check);
        check();
      }),
  };
}

function signed(accessToken: string, nonce: number, secret = accessToken.split(':')[1]!) {
  const signature = createHmac('sha256', secret).update(String(nonce)).digest('hex');
  const [apiKey] = accessToken.split(':');
  const filters = ['order', 'pricing.usd'];
  return { clientId: CLIENT_ID, action: 'auth', apiKey, filters, nonce, signature };
}

test('a visitor gets every market of a fiat, then its changes', async () => {
  const { send, next } = await connect();
  const subscriptions = [{ channel: 'pricing', market: 'all_twd' }];
  send({ action: 'sub', subscriptions, combineSnapshots: true });
  const { pr } = await next({ c: 'pricing', e: 'snapshot' });
  assert.equal(pr.length, 38);
  assert.equal(pr[0].M, 'btctwd');
  const { M, pr: prices } = await next({ c: 'pricing', e: 'update' });
  assert.match(M, /twd$/);
  assert.ok(Number(prices.ask[0].price) >= Number(prices.bid));
});

test('only a fresh nonce under the right secret is let in', async () => {
  const { accessToken } = await client.signIn('member@example.com');
  const { send, next } = await connect();
  const now = Date.now();
  const refusals: [message: object, text: string][] = [
    [signed(accessToken, now, 'another secret'), 'Invalid signature'],
    [signed(accessToken, now - 60_000), 'Invalid nonce'],
    [signed(accessToken, now + 60_000), 'Invalid nonce'],
    [{ ...signed(accessToken, now), clientId: 'somebody' }, 'Unknown client'],
  ];
  for (const [message, text] of refusals) {
    send(message);
    const { co, E } = await next({ e: 'error' });
    assert.deepEqual([co, E], [3006, [text]]);
  }
  send(signed(accessToken, now));
  assert.deepEqual((await next({ c: 'order', e: 'snapshot' })).o, []);
  send(signed(accessToken, now));
  assert.deepEqual((await next({ e: 'error' })).E, ['Invalid nonce']);
});

test("a member hears how the order stands, and nobody else's", async () => {
  const [own, other] = [await connect(), await connect()];
  other.send(signed((await client.signIn('member@example.com')).accessToken, Date.now()));
  own.send(signed((await client.signIn('pending@example.com')).accessToken, Date.now()));
  const [order] = (await own.next({ c: 'order', e: 'snapshot' })).o;
  assert.equal(order.S, 'pending');
  await other.next({ c: 'order', e: 'snapshot' });

  await client.outside('set', { account: 'pending@example.com', order: 'FINAL' });
  assert.deepEqual((await own.next({ c: 'order', e: 'update' })).o, [{ ...order, S: 'final' }]);
  const heard = await Promise.race([
    other.next({ c: 'order', e: 'update' }),
    other.next({ c: 'pricing', e: 'update' }),
  ]);
  assert.equal(heard.c, 'pricing');
});

test('a cut closes every socket', async () => {
  const { socket } = await connect();
  const closed = new Promise((done) => socket.on('close', done));
  await client.outside('cut');
  await closed;
});

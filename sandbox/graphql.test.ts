import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { openTestClient } from './testClient.ts';

const client = await openTestClient();

test('a query travels as its hash once the server has learnt it', async () => {
  const query = 'query Version { appVersion { minimum } }';
  const sha256Hash = createHash('sha256').update(query).digest('hex');
  const extensions = { persistedQuery: { version: 1, sha256Hash } };
  const byHash = `/graphql?extensions=${encodeURIComponent(JSON.stringify(extensions))}`;

  const unknown = await client.ask(byHash);
  assert.equal(unknown.errors?.[0]?.message, 'PersistedQueryNotFound');
  assert.equal(unknown.errors?.[0]?.extensions?.code, 'PERSISTED_QUERY_NOT_FOUND');

  const forged = { query: '{ timestamp }', extensions };
  const refused = await client.ask('/graphql', { method: 'POST', body: JSON.stringify(forged) });
  assert.equal(refused.data, undefined);

  await client.ask('/graphql', { method: 'POST', body: JSON.stringify({ query, extensions }) });
  assert.deepEqual((await client.ask(byHash)).data, { appVersion: { minimum: '4.0.0' } });
});

test('a mutation never runs by GET', async () => {
  const mutation = encodeURIComponent('mutation { updatePushToken(pushToken: "push") }');
  const { data, errors } = await client.ask(`/graphql?query=${mutation}`);
  assert.equal(data, undefined);
  assert.match(errors![0]!.message, /POST/);
});

test('what cannot be answered says why', async () => {
  const signIn = 'mutation { signIn(account: "a@b.c", password: "x") { account } }';
  const cases: [query: string, path: string, code: number][] = [
    [signIn, '/graphql', 400],
    [signIn, '/private/graphql/auth', 5001],
    ['{ timestamp }', '/private/graphql/auth', 400],
    ['{ lastTradeTime { twd } }', '/graphql', 40102],
    ['mutation { updateTOU }', '/graphql', 40102],
  ];
  for (const [query, path, code] of cases) {
    assert.equal((await client.operate(query, {}, path)).errors?.[0]?.code, code, query + path);
  }
  assert.deepEqual(await client.operate('{ me { assets { balance } } }'), { data: { me: null } });
});

test('the next call of a field ends as it was told, and the one after that as usual', async () => {
  const ask = () => client.operate('{ appVersion { current } }');
  const usual = await ask();

  await client.outside('next', {
    field: 'appVersion',
    answer: { code: 9999999, message: 'Later' },
  });
  await client.outside('next', { field: 'appVersion', answer: null });
  await client.outside('next', { field: 'appVersion', answer: 'drop' });
  await client.outside('next', { field: 'appVersion', answer: { delay: 60 } });

  const [error] = (await ask()).errors!;
  assert.deepEqual([error!.code, error!.message], [9999999, 'Later']);
  assert.deepEqual(await ask(), { data: { appVersion: null } });
  await assert.rejects(ask());
  assert.deepEqual(await ask(), usual);
  assert.deepEqual(await ask(), usual);
});

test('a lost answer leaves the work done, a dropped call does not', async () => {
  const account = 'member@example.com';
  await client.signIn(account);
  for (const [answer, agreed] of [
    ['drop', false],
    ['lose', true],
  ]) {
    await client.outside('set', { account, terms: false });
    await client.outside('next', { field: 'updateTOU', answer });
    await assert.rejects(client.operate('mutation { updateTOU }'));
    const { data } = await client.operate('{ me { simpleUser { isLatestTOUAgreed } } }');
    assert.equal(data?.me.simpleUser.isLatestTOUAgreed, agreed);
  }
});

test('a held call is answered once it is released', async () => {
  await client.outside('next', { field: 'timestamp', answer: 'hold' });
  let isAnswered = false;
  const held = client.operate('{ timestamp }').then(() => (isAnswered = true));
  // Until it has arrived.
  while ((await client.ask<object[]>('/sandbox/requests')).length === 0);
  assert.equal(isAnswered, false);
  await client.outside('release');
  await held;
});

test('a field that the schema lacks has no next answer', async () => {
  const answer = await client.outside('next', { field: 'updateTou', answer: null });
  assert.deepEqual(answer, { error: 'The schema has no field updateTou' });
});

test('a list comes by pages, counted by what was received', async () => {
  await client.signIn('member@example.com');
  const page = async (after: number, pageSize = 3) => {
    const pageInput = `{ pageSize: "${pageSize}", after: "${after}" }`;
    const { data } = await client.operate(`{ me { orders(pageInput: ${pageInput}) { id } } }`);
    return data?.me.orders as { id: string }[];
  };
  const all = await page(0, 100);
  assert.deepEqual([...(await page(0)), ...(await page(3))], all.slice(0, 6));
  assert.deepEqual(await page(all.length), []);
});

test('a reset brings everything back to its start', async () => {
  const balance = '{ me { fiatAsset(currency: TWD) { balance } } }';
  await client.signIn('empty@example.com');
  await client.outside('set', { account: 'empty@example.com', balances: { TWD: '77' } });
  assert.equal((await client.operate(balance)).data?.me.fiatAsset.balance, '77');

  await client.outside('reset');
  assert.equal((await client.operate(balance)).errors?.[0]?.code, 2001);
  await client.signIn('empty@example.com');
  assert.equal((await client.operate(balance)).data?.me.fiatAsset, null);
});

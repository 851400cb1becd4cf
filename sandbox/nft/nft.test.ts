/*
 * Tests sending and buying NFTs through the same operations that a client uses. Each test opens
 * its own client and signs in, then works with small helpers that ask, confirm with a code and
 * read a balance. Both follow refusals as well as success, and check that only the successful
 * steps cost money.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient } from '../testClient.ts';

const COLLECTOR = 'collector@example.com';

async function open(email = COLLECTOR) {
  const client = await openTestClient();
  await client.signIn(email);

  async function ask(query: string, variables = {}) {
    const { data, errors = [] } = await client.operate(query, variables);
    // Only the first error is kept, as text, so tests can match it and need no try.
    return { data, error: errors[0]?.message };
  }

  /** Asks for a code and confirms with it, as often as the result is called. */
  async function confirm(ask1: string, act: string, name: string, type: string, value: object) {
    const asked = await ask(`mutation ($value: ${type}!) { ${ask1}(${name}: $value) { otpId } }`, {
      value,
    });
    // A refusal can come at either step. Handing it on as a function lets callers treat both
    // alike.
    if (asked.error) return async () => asked;
    const otp = { otpId: asked.data![ask1].otpId, otp: '123456' };
    return () =>
      ask(
        `mutation ($value: ${type}!, $otp: OTPInput!) { ${act}(${name}: $value, otpInput: $otp) { id } }`,
        { value, otp },
      );
  }

  const buy = async (marketId: string, amount = '1') =>
    (
      await confirm('sendNftMintOTP', 'nftMint', 'nftMintInput', 'NftMintInput', {
        marketId,
        amount,
      })
    )();

  // The query asks for a single field of me, so the first value is the answer whatever the field
  // is called.
  const balanceOf = async (query: string) =>
    Object.values((await ask(`{ me { ${query} { balance } } }`)).data!.me)[0] as object;

  return { ...client, ask, confirm, buy, balanceOf };
}

test('an NFT goes out once, for its fee', async () => {
  const { ask, confirm, balanceOf } = await open();
  const { data } = await ask(`{
    nftOwnerships(collectionId: "night-heron") { id name }
    nftContacts(coin: "eth") { id }
    wrong: nftContacts(coin: "polygonmatic") { id }
  }`);
  const ownershipId = data!.nftOwnerships.find(
    ({ name }: { name: string }) => name === 'Night Heron #4700',
  ).id;
  const send = (contactId: string) =>
    confirm('sendNftWithdrawOTP', 'nftWithdraw', 'transactionInput', 'NftTransactionInput', {
      ownershipId,
      contactId,
      amount: 1,
    });

  // This is refused when the code is asked for, so nothing has been paid before the real transfer.
  assert.match((await (await send(data!.wrong[0].id))()).error!, /another chain/);
  const go = await send(data!.nftContacts[0].id);
  const { id } = (await go()).data!.nftWithdraw;
  // 320 less the fee of 12.5.
  assert.deepEqual(await balanceOf('asset(currency: QOX)'), { balance: '307.5' });
  // The only copy is locked now, and that is checked before the code is, so using the code a
  // second time doesn't matter here.
  assert.match((await go()).error!, /on its way already/);

  const after = await ask(
    `query ($sn: String!, $id: String!) {
      nftOwnership(sn: $sn) { count locked }
      nftTransaction(id: $id) { type name fee }
    }`,
    { sn: ownershipId, id },
  );
  // The copy still counts as owned until the timer of the withdrawal runs out.
  assert.deepEqual(after.data!.nftOwnership, { count: 1, locked: 1 });
  assert.deepEqual(after.data!.nftTransaction, {
    type: 'withdraw',
    name: 'Night Heron #4700',
    fee: '12.5',
  });
});

test('a purchase is refused for what stands against it', async () => {
  const { buy, balanceOf, outside } = await open();
  // By item: the amount asked for and the refusal expected. Moonlight has 10 pieces with 8 sold,
  // so 3 are too many. The wish passes every check of the item and fails only when it is paid for.
  const refusals = {
    'first-flight': ['1', /not started/],
    'old-friend': ['1', /has ended/],
    snowbird: ['1', /Sold out/],
    moonlight: ['3', /Only 2 left/],
    feather: ['2', /1 more/],
    fledgling: ['0', /no number/],
    wish: ['1', /Balance Not Enough/],
    gone: ['1', /no longer on sale/],
  } as const;
  for (const [id, [amount, refusal]] of Object.entries(refusals)) {
    // The word 'none' makes a purchase that wrongly succeeds fail with a readable message, next to
    // the id.
    assert.match((await buy(id, amount)).error ?? 'none', refusal, id);
  }
  assert.deepEqual(await balanceOf('fiatAsset(currency: TWD)'), { balance: '48000' });

  assert.ok((await buy('fledgling', '2')).data);
  // Two pieces cost 3000, and the fee of 24.6 is rounded up to 25, which leaves 44975 of 48000.
  assert.deepEqual(await balanceOf('fiatAsset(currency: TWD)'), { balance: '44975' });
  // Two of the five allowed pieces are used up.
  assert.match((await buy('fledgling', '4')).error!, /3 more/);

  await outside('set', { stoppedNfts: 'ethereum' });
  assert.match((await buy('fledgling')).error!, /suspended/);
});

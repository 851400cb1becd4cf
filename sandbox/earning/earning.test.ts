/*
 * Runs lending products, staking and recurring plans through the API as a member would. All tests
 * share one client and one sandbox, so each begins with start, which resets the sandbox and signs
 * in again. Nothing waits for time to pass: calls from outside move a product to a stage or make
 * plans run.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient, type Answer } from '../testClient.ts';

const client = await openTestClient();
const MEMBER = 'member@example.com';

async function start() {
  await client.outside('reset');
  await client.signIn(MEMBER);
}

const balanceOf = async (coin: string) => {
  const { data } = await client.operate(`{ me { asset(currency: ${coin}) { balance } } }`);
  return Number(data!.me.asset.balance);
};

/**
 * Only the first error counts; undefined means that the operation went through.
 */
const code = ({ errors }: Answer) => errors?.[0]?.code;

const subscribe = (id: string, amount: string, subscribeNext = false) =>
  client.operate(
    `mutation ($input: SubscribeLendingInput!) {
      subscribeLending(subscribeLendingInput: $input) { id interestAmount }
    }`,
    { input: { id, amount, subscribeNext } },
  );

const PRODUCT = 'BTC30-0112';
const move = (stage: string, id = PRODUCT) => client.outside('set', { product: { id, stage } });

test('a subscription is refused by what its product and its member allow', async () => {
  await start();
  // A product's rules are checked in a fixed order and the first broken one answers, so each row
  // has to satisfy those before its own. The 0.9 gets past them all and fails with 7001, as the
  // balance is 0.1842 BTC.
  const attempts: [id: string, amount: string, code?: number][] = [
    ['SOL30-0031', '1', 9002],
    [PRODUCT, '0.0015', 9003],
    [PRODUCT, '5.', 9003],
    [PRODUCT, '1.001', 9004],
    ['USDC14-0201', '50', 9005],
    ['USDT90-0054', '100', 9006],
    [PRODUCT, '0.9', 7001],
    [PRODUCT, '0.1'],
  ];
  for (const [id, amount, expected] of attempts) {
    assert.equal(code(await subscribe(id, amount)), expected, `${amount} of ${id}`);
  }
  // That is 0.1842 less 0.1: the refused attempts took nothing.
  assert.equal(await balanceOf('BTC'), 0.0842);
});

test('what matures is paid out once, or renewed with its gain paid out', async () => {
  await start();
  const { data } = await subscribe(PRODUCT, '0.1');
  assert.equal(data!.subscribeLending.interestAmount, '0.00028767');
  await move('running');
  await move('finished');
  // Finishing a second time must pay nothing more. The balance is the 0.0842 left after
  // subscribing, plus 0.1 and its gain of 0.00028767.
  await move('finished');
  assert.equal(await balanceOf('BTC'), 0.18448767);

  const held = 'ORB-USDT-21';
  const before = await balanceOf('USDT');
  await move('finished', held);
  // Only the gain arrives, since the amount moves on to ORB-USDT-22. Rounding to 8 places drops
  // what subtracting floating-point numbers adds.
  assert.equal(((await balanceOf('USDT')) - before).toFixed(8), '6.57534246');
  const { data: after } = await client.operate('{ lendingFunding(id: "ORB-USDT-22") }');
  assert.equal(after!.lendingFunding, '400');
});

test('the choice to renew is fixed once it is locked', async () => {
  await start();
  const query =
    '{ lendingSubscriptionsByProduct(kind: "lending") { lendingSubscriptions { id } } }';
  const { data } = await client.operate(query);
  const [{ id }] = data!.lendingSubscriptionsByProduct[0].lendingSubscriptions;
  const renew = () =>
    client.operate(
      `mutation { updateSubscribeLending(subscribeLendingInput: { id: "${id}", subscribeNext: true }) { subscribeNext } }`,
    );
  assert.equal((await renew()).data!.updateSubscribeLending.subscribeNext, true);
  // Works only as long as the first subscription listed belongs to this product.
  await move('locked', 'BTC30-0111');
  assert.equal(code(await renew()), 9007);
});

test('a stake of 100 takes its code, and comes back whole', async () => {
  await start();
  const before = await balanceOf('QOX');
  const ask = (amount: string) =>
    client.operate(`mutation { sendStakeOTP(stakeInput: { amount: "${amount}" }) { otpId } }`);
  assert.equal(code(await ask('99')), 9102);
  const { otpId } = (await ask('100')).data!.sendStakeOTP;
  const stake = (otp: string) =>
    client.operate(
      `mutation { stake(stakeInput: { amount: "100" }, otpInput: { otpId: "${otpId}", otp: "${otp}" }) { state } }`,
    );
  // A wrong code doesn't use up the ticket, so the same otpId serves for the next attempt.
  assert.equal(code(await stake('000000')), 5004);
  assert.equal((await stake('123456')).data!.stake.state, 'submitting');
  assert.equal(await balanceOf('QOX'), before - 100);

  const ticket = (await client.operate('mutation { sendUnstakeOTP { otpId } }')).data!;
  const input = `{ otpId: "${ticket.sendUnstakeOTP.otpId}", otp: "123456" }`;
  await client.operate(`mutation { unstake(otpInput: ${input}) }`);
  // 1300 QOX come back, 1200 more than this test staked: before - 100 + 1300.
  assert.equal(await balanceOf('QOX'), before + 1200);
});

test('a plan of the smallest amount buys until it has failed five times in a row', async () => {
  await start();
  const created = await client.operate(
    'mutation { createRecurringOrder(market: "btctwd", frequencyType: "weekly", frequencyValue: "sunday", funds: "100") { sn } }',
  );
  const { sn } = created.data!.createRecurringOrder;
  const look = async () => {
    const fields = 'state totalFunds successAttempts';
    const query = `{ recurringRequest(sn: "${sn}") { ${fields} } recurringRequestLogs(sn: "${sn}") { success } }`;
    const { data } = await client.operate(query);
    // The values stand in the order of the fields asked for, with the number of logged runs last.
    return [...Object.values(data!.recurringRequest), data!.recurringRequestLogs.length];
  };
  await client.outside('set', { account: MEMBER, runPlans: 1 });
  assert.deepEqual(await look(), ['running', '100', 1, 1]);
  await client.outside('set', { account: MEMBER, balances: { TWD: '0' }, runPlans: 4 });
  assert.deepEqual(await look(), ['failing', '100', 1, 5]);
  // The first of these runs is the fifth failure in a row and cancels the plan. The other two find
  // nothing to run, so the log grows only from 5 to 6.
  await client.outside('set', { account: MEMBER, runPlans: 3 });
  assert.deepEqual(await look(), ['cancelled', '100', 1, 6]);
});

/*
 * Follows payment requests from the agent who makes them to the member who pays, both on one
 * client that changes its account. It checks who may collect, which requests can be paid, and what
 * each side's balance becomes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient } from '../testClient.ts';

const PAY = `mutation ($id: ID!, $otpId: String!) {
  zuvioPayment(payInput: { id: $id }, otpInput: { otpId: $otpId, otp: "123456" }) { state }
}`;

const BALANCE = '{ me { asset(currency: USDT) { balance } } }';

test('a request is paid once, in time, by whoever can', async () => {
  const client = await openTestClient();
  const balance = async () => Number((await client.operate(BALANCE)).data?.me.asset.balance);
  // Gives the new state, or the code of the first refusal, whether that comes when the code is
  // asked for or when it is used.
  async function pay(id: string) {
    const sent = await client.operate(
      `mutation ($id: ID!) { sendZuvioPaymentOTP(payInput: { id: $id }) { otpId } }`,
      { id },
    );
    if (sent.errors) return sent.errors[0]?.code;
    const otpId = sent.data?.sendZuvioPaymentOTP.otpId;
    const { data, errors } = await client.operate(PAY, { id, otpId });
    return errors?.[0]?.code ?? data?.zuvioPayment.state;
  }

  await client.signIn('member@example.com');
  const refused = await client.operate(
    `mutation { zuvioCreateMerchantPaymentAmount(
      paymentAmountInput: { currency: "usdt", amount: "1", duration: 5 }) { id } }`,
  );
  assert.equal(refused.errors?.[0]?.code, 7302);

  await client.signIn('authenticator@example.com');
  const ask = (duration: number, amount = '100.') =>
    client.operate(
      `mutation ($input: MerchantPaymentAmountInput!) {
        zuvioCreateMerchantPaymentAmount(paymentAmountInput: $input) { id }
      }`,
      { input: { currency: 'usdt', amount, duration, description: 'Tea' } },
    );
  // One that can be paid, one that ran out a minute before it was made, and one above the payer's
  // balance.
  const ids = [await ask(5), await ask(-1), await ask(5, '9999')].map(
    ({ data }) => data?.zuvioCreateMerchantPaymentAmount.id,
  );
  const before = await balance();

  await client.signIn('member@example.com');
  assert.deepEqual(
    [await pay(ids[0]), await pay(ids[0]), await pay(ids[1]), await pay(ids[2])],
    ['CUSTOMER_PAID', 7301, 7301, 7001],
  );
  // Of the three only the 100 USDT were paid, with 0.5 % back; the agent below gets them less 1 %.
  assert.equal(await balance(), 1830.25 - 100 + 0.5);
  await client.signIn('authenticator@example.com');
  assert.equal(await balance(), before + 99);
});

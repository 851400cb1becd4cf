/*
 * Runs withdrawals, contacts, deposit addresses and payouts through the test client as a signed-in
 * member would. Each test opens a client, asks for a code with the very input that it will send,
 * then sends both and looks at the answer or the first error. Balances and quotas are read before
 * or after, to show that a refusal moved nothing and a success moved the exact amount.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient } from '../testClient.ts';

const MEMBER = 'member@example.com';

/**
 * Adds helpers to the client that act for whoever is signed in at the moment, so a later signIn
 * changes whose balance balanceOf reads.
 */
async function open(email = MEMBER) {
  const client = await openTestClient();
  await client.signIn(email);

  async function ask(query: string, variables = {}) {
    const { data, errors = [] } = await client.operate(query, variables);
    // Without errors this is undefined, on which assert.match fails, so a refusal that doesn't
    // come fails its test.
    return { data, error: errors[0]?.message };
  }

  /** Asks for a code, and gives the id by which it is known. */
  async function codeFor(field: string, input: string, value: object, rest = '') {
    // The variable's type is the argument's name with a capital: transactionInput needs
    // TransactionInput. What rest holds goes behind the value, inside the same parentheses.
    const type = input[0]!.toUpperCase() + input.slice(1);
    const query = `mutation ($value: ${type}!) { ${field}(${input}: $value${rest}) { otpId } }`;
    return (await ask(query, { value })).data![field].otpId as string;
  }

  const balanceOf = async (currency: string) =>
    (await ask(`{ me { asset(currency: ${currency}) { balance } } }`)).data!.me.asset.balance;

  return { ...client, ask, codeFor, balanceOf };
}

type Client = Awaited<ReturnType<typeof open>>;

const WITHDRAW = `mutation ($value: TransactionInput!, $otp: OTPInput!) {
  withdraw(transactionInput: $value, otpInput: $otp) { id type status fee baseAmount { value } }
}`;

/**
 * Prepares a withdrawal up to its code and leaves the sending to the caller. Each call of send
 * repeats the same otpId and code, by which a test can try to use them twice.
 */
async function withdraw(
  { ask, codeFor }: Client,
  name: string,
  amount: string,
  currency = 'BTC',
  code = '123456',
) {
  const { data } = await ask(`{ me { contacts(currency: ${currency}) { id name } } }`);
  // The name has to belong to a contact for this currency; for another one, reading its id below
  // throws before any code is asked for.
  const contact = data!.me.contacts.find((each: { name: string }) => each.name === name);
  const value = { currency, amount, contactId: contact.id, note: '' };
  const otpId = await codeFor('sendWithdrawOTP', 'transactionInput', value);
  const otp = { otpId, otp: code };
  return { send: () => ask(WITHDRAW, { value, otp }) };
}

test('coins go out with their fee, and a code serves once', async () => {
  const client = await open();
  const { send } = await withdraw(client, 'Hardware wallet', '0.01');
  const { data } = await send();
  const { id, fee, baseAmount, ...sent } = data!.withdraw;
  assert.deepEqual(sent, { type: 'EXTERNAL_SEND', status: 'PENDING' });
  // The fee is taken out of the amount, not added to it: what arrives and the fee make up 0.01,
  // and the balance falls from 0.1842 by just that.
  assert.equal(Number(baseAmount.value) + Number(fee), 0.01);
  assert.equal(await client.balanceOf('BTC'), '0.1742');

  // The second sending has the same code and must not lower the balance again.
  assert.match((await send()).error!, /no longer valid/);
  assert.equal(await client.balanceOf('BTC'), '0.1742');
  const { data: past } = await client.ask('{ me { transactions { id } } }');
  assert.equal(past!.me.transactions[0].id, id);
});

test('what can’t be sent is refused, and nothing leaves', async () => {
  const client = await open();
  // Takes what withdraw takes after the client. The inner await gets the code, the outer one
  // sends, so the message is that of the withdrawal itself.
  const refusal = async (...transfer: [string, string, string?, string?]) =>
    (await (await withdraw(client, ...transfer)).send()).error;

  assert.match((await refusal('Hardware wallet', '0.2'))!, /Balance Not Enough/);
  assert.match((await refusal('Hardware wallet', '0.00000001'))!, /at least/);
  assert.match((await refusal('Hardware wallet', '0.01', 'BTC', '000000'))!, /Wrong code/);
  // Stands after the other refusals, since from here on BTC can't be withdrawn in this sandbox,
  // whatever the amount.
  await client.outside('set', { suspended: 'btc' });
  assert.match((await refusal('Hardware wallet', '0.01'))!, /BTC is suspended/);
  // Still the balance that the member began with, after four refusals.
  assert.equal(await client.balanceOf('BTC'), '0.1842');
});

test('another member gets the whole amount', async () => {
  const client = await open();
  // The amount that is too small for the hardware wallet above goes through here, because the
  // contact is another member and no fee is taken.
  const { send } = await withdraw(client, '黃雅婷', '0.00000001');
  assert.equal((await send()).data!.withdraw.fee, '0');
  // The same client signs in as the receiver, who had no BTC, so the balance is the transfer
  // alone.
  await client.signIn('empty@example.com');
  assert.equal(await client.balanceOf('BTC'), '0.00000001');
});

test('a contact takes both codes and an address of its network', async () => {
  const client = await open();
  const contact = { name: 'Tron', currency: 'USDT', currencyVersion: 'trc20usdt' };

  // Asks for two codes for one input, the second by e-mail. Only the mailed code can be varied, so
  // a refusal for '000000' is due to that one.
  async function add(address: string, mailed = '123456') {
    const value = { ...contact, address };
    const otpId = await client.codeFor('sendAddContactOTP', 'contactInput', value);
    const emailOtpId = await client.codeFor(
      'sendAddContactOTP',
      'contactInput',
      value,
      ', mode: "email"',
    );
    return client.ask(
      `mutation ($value: ContactInput!, $otp: OTPInput!, $mailed: EmailOTPInput) {
        addContact(contactInput: $value, otpInput: $otp, emailOtpInput: $mailed) {
          suspended ... on CryptoContact { currencyProtocolName }
        }
      }`,
      { value, otp: { otpId, otp: '123456' }, mailed: { emailOtpId, emailOtpCode: mailed } },
    );
  }
  const address = 'TJRyWwFs9wTFGZg3JbrVriFbNfCug5tDeC';
  // This has the form of an Ethereum address, which the Tron network of trc20usdt doesn't take.
  assert.match((await add('0x52908400098527886E0F7030069857D2E4169EE7')).error!, /no address/);
  assert.match((await add(address, '000000')).error!, /Wrong code/);
  assert.deepEqual((await add(address)).data!.addContact, {
    suspended: false,
    currencyProtocolName: 'TRC20',
  });
});

test('an address is made while the member waits', async () => {
  const client = await open();
  const ask = async () => {
    const query = `{ me { asset(currency: FIL) { currencyVersionAddresses { address status } } } }`;
    const [{ address, status }] = (await client.ask(query)).data!.me.asset.currencyVersionAddresses;
    // The address itself isn't compared, only whether there is one yet.
    return [status, address !== ''];
  };
  // Nothing but the query is sent in between, so three readings in a row must meet the three
  // stages in this order.
  assert.deepEqual(await ask(), ['NO_ADDRESS', false]);
  assert.deepEqual(await ask(), ['GENERATING', false]);
  assert.deepEqual(await ask(), ['GENERATED', true]);
});

test('a payout lowers the quota, which no other one may exceed', async () => {
  const client = await open();
  // Covers both payouts, 2,900,000 TWD together, which the test needs to go through.
  await client.outside('set', { account: MEMBER, balances: { TWD: '9000000' } });

  async function payOut(funds: string) {
    const value = { fiat: 'TWD', funds };
    const otpId = await client.codeFor('sendWithdrawFiatOTP', 'withdrawFiatInput', value);
    return client.ask(
      `mutation ($value: WithdrawFiatInput!, $otp: OTPInput) {
        withdrawFiat(withdrawFiatInput: $value, otpInput: $otp) { id }
      }`,
      { value, otp: { otpId, otp: '123456' } },
    );
  }
  const quota = async () => {
    const query = '{ market(currency: BTC) { remainingDailyOutboundTWDQuota { value } } }';
    return Number((await client.ask(query)).data!.market.remainingDailyOutboundTWDQuota.value);
  };
  const before = await quota();
  assert.ok((await payOut('1500000')).data?.withdrawFiat);
  assert.ok((await payOut('1400000')).data?.withdrawFiat);
  const left = await quota();
  assert.equal(left, before - 2_900_000);
  // One TWD above what is left is refused, and the message names the rest, not the whole quota.
  assert.match((await payOut(String(left + 1))).error!, RegExp(`quota allows ${left} TWD`));
  assert.match((await payOut('99')).error!, /at least 100 TWD/);
});

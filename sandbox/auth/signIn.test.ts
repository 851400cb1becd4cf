import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { openTestClient } from '../testClient.ts';
import { totp } from './totp.ts';

const client = await openTestClient();
const operate = (query: string) => client.operate(query, {}, '/private/graphql/auth');

const signIn = (email: string, password = 'Sandbox123') =>
  operate(`mutation {
    signIn(account: "${email}", password: "${password}") { accessToken currentTwoFactor isActivated }
  }`);

const verify = (email: string, type: string, code: string) =>
  operate(`mutation {
    verifyTwoFactorCode(email: "${email}", twoFactorType: ${type}, otpCode: "${code}") { accessToken }
  }`);

async function latestLetter() {
  const [letter] = await client.ask<{ code: string; link: string }[]>('/sandbox/outbox');
  return letter!;
}

beforeEach(async () => {
  client.useToken('');
  await client.outside('reset');
});

test('an account locks after five wrong passwords, even for the right one', async () => {
  for (let mistake = 0; mistake < 5; mistake += 1) {
    assert.equal((await signIn('new@example.com', 'wrong')).errors?.[0]?.code, 5001);
  }
  assert.equal((await signIn('new@example.com')).errors?.[0]?.code, 5003);
});

test('the code by SMS signs in, once, after the password', async () => {
  const email = 'member@example.com';
  assert.equal((await verify(email, 'SMS', '123456')).errors?.[0]?.code, 5002);
  assert.equal((await signIn(email)).data?.signIn.accessToken, '');
  assert.equal((await verify(email, 'SMS', '123456')).errors?.[0]?.code, 5012);

  const codes: string[] = [];
  for (let time = 0; time < 2; time += 1) {
    await operate(`mutation { sendSMSCode(email: "${email}") }`);
    codes.push((await latestLetter()).code);
  }
  const [replaced = '', code = ''] = codes;
  assert.equal((await verify(email, 'SMS', replaced)).errors?.[0]?.code, 5004);
  assert.ok((await verify(email, 'SMS', code)).data?.verifyTwoFactorCode.accessToken);
  assert.equal((await verify(email, 'SMS', code)).errors?.[0]?.code, 5002);
});

test('an authenticator shows the codes that the standard asks for', async () => {
  const seed = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
  assert.equal(totp(seed, 59_000), '287082');
  assert.equal(totp(seed, 1_111_111_109_000), '081804');
  assert.equal(totp(seed, 20_000_000_000_000), '353130');

  const accounts = await client.ask<Record<string, string>[]>('/sandbox/accounts');
  const { email, totpSeed } = accounts.find((account) => account.totpSeed)!;
  await signIn(email!);
  const { data } = await verify(email!, 'APP', totp(totpSeed!, Date.now()));
  assert.ok(data?.verifyTwoFactorCode.accessToken);
});

test('a new device signs in once the mailed link has confirmed it', async () => {
  const email = 'device@example.com';
  assert.equal((await signIn(email)).errors?.[0]?.code, 5010);
  const { link } = await latestLetter();
  const [, token, did] = /\/user\/(\w+)\/device\/authorization\?did=(.*)/.exec(link)!;
  const confirm = `mutation { deviceVerify(token: "${token}", didFromEmail: "${did}") }`;
  assert.deepEqual(await operate(confirm), { data: { deviceVerify: true } });
  assert.equal((await operate(confirm)).errors?.[0]?.code, 5011);
  assert.equal((await signIn(email)).data?.signIn.currentTwoFactor, 'SMS');
});

test('an expired token is renewed once, a revoked one never', async () => {
  const email = 'member@example.com';
  const { accessToken, refreshToken } = await client.signIn(email);
  const renew = (refresh: string) =>
    operate(`mutation {
      renewToken(authInput: { accessToken: "${accessToken}", refreshToken: "${refresh}" }) { accessToken }
    }`);
  const codeOfMe = async () => (await client.operate('{ me { __typename } }')).errors?.[0]?.code;

  await client.outside('set', { account: email, expire: true });
  assert.equal(await codeOfMe(), 2010);
  assert.equal((await renew('another')).errors?.[0]?.code, 12008);
  client.useToken((await renew(refreshToken)).data?.renewToken.accessToken);
  assert.equal(await codeOfMe(), undefined);
  assert.equal((await renew(refreshToken)).errors?.[0]?.code, 12008);

  await client.outside('set', { account: email, revoke: true });
  assert.equal(await codeOfMe(), 2009);
});

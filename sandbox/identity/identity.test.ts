import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestClient, type Answer } from '../testClient.ts';

const client = await openTestClient();
const ONBOARD = '/private/graphql/onboard';
const JPEG = 'data:image/jpeg;base64,/9j/4AAQ';
const PDF = 'data:application/pdf;base64,JVBERi0xLjQ=';

const said = ({ errors }: Answer) => errors?.[0]?.message;

const upload = (type: string, image = JPEG) =>
  client.operate(
    `mutation ($file: KycFileInput!) {
      uploadKycFile(kycFileInput: $file) { photoIdSubmitted secondaryIdSubmitted }
    }`,
    { file: { type, image } },
  );

const bind = (input: object) =>
  client.operate(
    `mutation ($input: BankAccountInput!) { updateBankAccount(bankAccountInput: $input) { status } }`,
    { input },
  );

async function readProfile() {
  const { data } = await client.operate(`{ me { simpleUser {
    accountLevel twoFactorType phone
    kyc { kycState photoIdBackApproved } kycRejected { photoIdBack bankAccount }
    withdrawalBankAccount { status bankName }
  } } }`);
  return data!.me.simpleUser;
}

test('a newcomer gets to level 2 with phone, data, documents and a bank account', async () => {
  const account = 'newcomer@example.com';
  await client.signIn(account);
  const TWD = { bankCode: '952', bankBranchCode: '0001', bankAccountNumber: '00012345' };
  assert.match(said(await bind(TWD))!, /identity information/);

  const { data } = await client.operate(
    'mutation { registerPhoneNumber(phone: "911222333", countryCode: "886") { otpId } }',
    {},
    ONBOARD,
  );
  const { otpId } = data!.registerPhoneNumber;
  const activate = `mutation { activatePhoneNumber(otpId: "${otpId}", otpToken: "123456") }`;
  await client.operate(activate, {}, ONBOARD);
  assert.equal((await readProfile()).twoFactorType, 'SMS');

  const userProfileInput = {
    fullName: '趙子龍',
    birthday: '1988-08-08',
    identityNumber: 'A123456789',
    identityType: 'taiwan_id',
    nationality: 'TW',
    gender: 'M',
  };
  const submit = (more: object) =>
    client.operate(
      'mutation ($input: UserProfileInput!) { updateUserProfile(userProfileInput: $input) { fullName } }',
      { input: { ...userProfileInput, ...more } },
    );
  assert.match(said(await submit({}))!, /issued/);
  assert.match(said(await submit({ arcNumber: 'FA12345689' }))!, /nationality/);
  await submit({ idMarkDate: '1120503', idIssueArea: '63000', idMarkType: '1' });

  assert.match(said(await upload('PHOTO_ID', PDF))!, /can’t be read/);
  assert.match(said(await upload('PHOTO_ID', JPEG + 'A'.repeat(14_000_000)))!, /10 MB/);
  const { photoIdSubmitted, secondaryIdSubmitted } = (await upload('PHOTO_ID')).data!.uploadKycFile;
  assert.deepEqual([photoIdSubmitted, secondaryIdSubmitted], [true, false]);
  for (const type of ['PHOTO_ID_BACK', 'SELFIE_WITH_ID', 'PHONE_BILL']) await upload(type);
  assert.equal((await readProfile()).kyc.kycState, 'verifying');

  await client.outside('set', { account, verification: 'verified' });
  assert.equal((await readProfile()).accountLevel, 1);
  await bind(TWD);
  await client.outside('set', { account, banks: { TWD: 'REJECTED' } });
  assert.match((await readProfile()).kycRejected.bankAccount, /another name/);
  await bind(TWD);
  await client.outside('set', { account, banks: { TWD: 'VERIFIED' } });
  const { accountLevel, withdrawalBankAccount } = await readProfile();
  assert.deepEqual([accountLevel, withdrawalBankAccount.bankName], [2, '翠谷地區農會']);
});

test('a refused document is taken again, an approved one is not', async () => {
  const account = 'midway@example.com';
  await client.signIn(account);
  assert.match((await readProfile()).kycRejected.photoIdBack, /covered/);
  await upload('PHOTO_ID_BACK');
  assert.equal((await readProfile()).kycRejected.photoIdBack, null);
  await client.outside('set', { account, verification: 'verified' });
  assert.equal((await readProfile()).kyc.photoIdBackApproved, true);
  assert.match(said(await upload('PHOTO_ID_BACK'))!, /already verified/);
});

test('a company sends papers as PDF, and never becomes a person', async () => {
  await client.signIn('startup@example.com');
  assert.equal(said(await upload('SELFIE_WITH_ID', PDF)), undefined);
  assert.equal((await readProfile()).phone, '');
});

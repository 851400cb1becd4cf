import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode } from './member.ts';
import { CLEAR, PDF, PHOTO, upload } from './identityFiles.ts';
import { until } from './sandbox.ts';
import { agreeAndSubmit, type } from './tradeForm.ts';
import { button, heading, press, sandbox, visit } from './visit.ts';

const choose = async (page: Page, field: string, choice: string) => {
  await page.getByRole('combobox', { name: field }).click();
  const sheet = page.getByRole('dialog', { name: field });
  await sheet.getByRole('radio', { name: choice, exact: true }).click();
  // On its way down it would take the next press.
  await sheet.waitFor({ state: 'detached' });
};

test('a newcomer gets from nothing to level 2, and buys', async (t) => {
  const account = 'newcomer@example.com';
  const page = await visit(t, '/member/type', { member: account });
  const traces: string[] = [];
  page.on('framenavigated', (frame) => traces.push(frame.url()));
  page.on('console', (message) => traces.push(message.text()));

  await press(page, 'Phone number.*');
  for (const key of '0911222333') await press(page, key);
  await press(page, 'Receive Verification Code');
  const { code = '', to } = await sandbox.letter('sms');
  assert.equal(to, '+886911222333');
  await enterCode(page, code);

  await press(page, 'Submit Identity Information');
  await press(page, 'Submit');
  await page.getByText('Invalid ID number').first().waitFor();
  await press(page, 'OK');
  // The errors that the form shows now have pushed the button away.
  await until(async () => {
    const { y = Infinity, height = 0 } = (await button(page, 'Submit').boundingBox()) ?? {};
    return y + height <= page.viewportSize()!.height || undefined;
  }, 'A return to the button');
  await page.getByLabel('Taiwan ID Number').fill('A-123456789');
  await page.getByLabel('Name', { exact: true }).fill('趙子龍');
  await page.getByLabel('Date of Birth').fill('1988-08-08');
  await choose(page, 'ROC Year', '112');
  await choose(page, 'Month', '5');
  await choose(page, 'Day', '3');
  await choose(page, 'Place of Issuance', '北市');
  await choose(page, 'Type of Issuance', 'Initial issuance');
  await press(page, 'Submit');
  const [{ userProfileInput }] = await sandbox.received<any>('updateUserProfile');
  assert.deepEqual(userProfileInput, {
    fullName: '趙子龍',
    identityNumber: 'A123456789',
    birthday: '1988-08-08',
    nationality: 'TW',
    identityType: 'taiwan_id',
    gender: 'M',
    arcNumber: '',
    idMarkDate: '1120503',
    idIssueArea: '63000',
    idMarkType: '1',
  });

  for (const step of ['Photo ID Front', 'Photo ID Back', 'Selfie with ID']) {
    await press(page, `Submit ${step}`);
    await upload(page);
    await heading(page, `${step} Submitted`).waitFor();
  }
  await press(page, 'Submit Secondary Identity');
  await press(page, 'Health ID');
  await upload(page);

  await heading(page, 'ID Information Submitted').waitFor();
  await press(page, 'Continue to Lv2 Verification');
  await press(page, 'Bank Name.*');
  await press(page, '952 .*');
  await page.getByText('0001 信用部').waitFor();
  await page.getByLabel('Bank Account Number').fill('00012345');
  await press(page, 'Bind your Bank Account');
  await press(page.getByRole('alertdialog'), 'Submit');
  await heading(page, 'Bank Information Submitted').waitFor();

  const types = (await sandbox.requests<any>('uploadKycFile')).map(
    ({ kycFileInput }) => kycFileInput.type,
  );
  assert.deepEqual(types, ['HEALTH_ID_CARD', 'SELFIE_WITH_ID', 'PHOTO_ID_BACK', 'PHOTO_ID']);
  traces.push(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])));
  const secrets = ['趙子龍', 'A123456789', '911222333', '00012345', 'base64,', code];
  assert.deepEqual(
    traces.filter((trace) => secrets.some((secret) => trace.includes(secret))),
    [],
  );

  await sandbox.call('set', {
    account,
    verification: 'verified',
    banks: { TWD: 'VERIFIED' },
    balances: { TWD: '5000' },
  });
  await page.goto(`${sandbox.address}/trade?side=buy&currency=BTC`);
  await type(page, '1000 TWD');
  await press(page, 'Buy');
  await agreeAndSubmit(page);
  await page.waitForURL(/\/history\/order\//);
});

test('a real keyboard presses the keys of the keypad, while that is in sight', async (t) => {
  const page = await visit(t, '/member/phone', { member: 'newcomer@example.com' });
  await button(page, 'Clear').waitFor();
  await page.keyboard.type('09112223334');
  await page.keyboard.press('Backspace');
  await press(page, 'Receive Verification Code');
  assert.equal((await sandbox.letter('sms')).to, '+886911222333');
  await page.getByPlaceholder('000000').press('5');
  await page.getByPlaceholder('000000').blur();
  await page.keyboard.type('5');
  await page.goBack();
  await page.getByText('0911222333', { exact: true }).waitFor();
});

test('a foreigner shows the residence permit, a selfie and the passport', async (t) => {
  const page = await visit(t, '/member/type', { member: 'foreigner@example.com' });
  await press(page, 'Residence Permit \\(ARC\\) Front.*');
  await upload(page);
  for (const step of ['ARC Back', 'Selfie with ID', 'Passport']) {
    await press(page, `Submit ${step}`);
    await upload(page);
  }
  await heading(page, 'ID Information Submitted').waitFor();
  const sent = await sandbox.requests<any>('uploadKycFile');
  assert.deepEqual(
    sent.map(({ kycFileInput }) => kycFileInput.type),
    ['PASSPORT', 'SELFIE_WITH_ID', 'PHOTO_ID_BACK', 'PHOTO_ID'],
  );
});

test('a company sends one passport for both sides of an ID, and its forms as PDF', async (t) => {
  const page = await visit(t, '/member/id/verify', {
    member: 'startup@example.com',
    device: 'desktop',
  });
  // Whatever leads to a person's form, a company finds its own data there.
  await page.getByText('曙光創意股份有限公司').waitFor();
  await page.goto(`${sandbox.address}/progress?stage=2&action=1`);
  await press(page, "Submit Responsible Person's ID Front");
  await press(page, 'Passport');
  await upload(page);
  await press(page, 'Submit Company Registration Form');
  await upload(page, PDF);
  await press(page, 'Submit Application Form');
  await upload(page, PHOTO);
  await press(page, 'Verify Bank Account.*');
  await page.getByLabel('Bank Account Number').waitFor();
  const sent = await sandbox.requests<any>('uploadKycFile');
  assert.deepEqual(
    sent.map(({ kycFileInput: { type, image } }) => [type, image.slice(5, 15)]),
    [
      ['HEALTH_ID_CARD', 'image/jpeg'],
      ['SELFIE_WITH_ID', 'applicatio'],
      ['PHOTO_ID_BACK', 'image/jpeg'],
      ['PHOTO_ID', 'image/jpeg'],
    ],
  );
});

test('a picture with a transparent background arrives on white', async (t) => {
  const page = await visit(t, '/member/photoid?type=ARC', { member: 'foreigner@example.com' });
  const sent = page.waitForRequest((request) => !!request.postData()?.includes('base64,'));
  await upload(page, CLEAR);
  const { kycFileInput } = (await sent).postDataJSON().variables;
  const colour = await page.evaluate(async (src) => {
    const picture = Object.assign(new Image(), { src });
    await picture.decode();
    const pen = document.createElement('canvas').getContext('2d')!;
    pen.drawImage(picture, 0, 0);
    return [...pen.getImageData(0, 0, 1, 1).data];
  }, kycFileInput.image);
  assert.deepEqual(colour, [255, 255, 255, 255]);
});

test('a refused document is sent again, also after an upload that was cut off', async (t) => {
  const member = 'midway@example.com';
  const page = await visit(t, '/member/type', { member, provokes: /Failed to load resource/ });
  await page.getByText('The card’s address is covered.').waitFor();
  await press(page, 'Taiwan ID card back.*');
  await sandbox.call('next', { field: 'uploadKycFile', answer: 'drop' });
  await upload(page);
  await page.getByRole('alert').waitFor();
  await heading(page, 'Upload Taiwan ID Back').waitFor();
  await upload(page);
  await heading(page, 'Photo ID Back Submitted').waitFor();

  await press(page, 'I will do it later');
  await press(page, 'Selfie with ID.*Blurred.*');
  await press(page, 'Retake');
  await heading(page, 'Upload Selfie with ID').waitFor();
  await page.reload();
  await heading(page, 'Upload Selfie with ID').waitFor();
});

/*
 * Tests how codes are sent, matched to their tickets and used up, with a bare outbox in place of a
 * whole sandbox. Each test opens its own account, and since tickets are kept by account, none of
 * them meets a ticket of another.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openAccount } from './accounts.ts';
import { totp } from './auth/totp.ts';
import { Refusal, type Brokerage } from './brokerage.ts';
import { checkBothCodes, checkCode, sendCode } from './codes.ts';

/**
 * Sending a code needs nothing of a brokerage but its outbox, hence the cast.
 */
const brokerage = { outbox: [] } as unknown as Brokerage;
const call = { brokerage, language: 'en' } as const;
const PERSON = { email: 'a@example.com', shows: '', name: '' };

/** The message of a refusal; empty when there is none. */
function said(check: () => void) {
  try {
    check();
    return '';
  } catch (error) {
    // Anything but a refusal is thrown on and fails the test.
    if (error instanceof Refusal) return error.message;
    throw error;
  }
}

const VOID = 'This code is no longer valid. Please ask for a new one.';

test('a code serves once, for its own purpose, and a newer one kills it', () => {
  const account = openAccount(PERSON);
  const ask = (purpose: string) => {
    const { otpId } = sendCode(call, account, purpose);
    return { otpId, otp: brokerage.outbox[0]!.code! };
  };
  const tryOut = (input: ReturnType<typeof ask>, purpose = 'send') =>
    said(() => checkCode(account, purpose, input));

  // The master code needs a ticket too: the ticket is looked up before the code is compared.
  assert.equal(tryOut({ otpId: 'none', otp: '123456' }), VOID);
  const [replaced, latest] = [ask('send'), ask('send')];
  assert.equal(tryOut(replaced), VOID);
  assert.equal(tryOut(latest, 'stake'), VOID);
  // A wrong code leaves the ticket in place, so the right one still serves afterwards.
  assert.equal(tryOut({ ...latest, otp: '' }), 'Wrong code.');
  assert.equal(tryOut(latest), '');
  assert.equal(tryOut(latest), VOID);
  assert.equal(tryOut({ ...ask('send'), otp: '123456' }), '');
  assert.equal(
    said(() => checkCode(account, 'send', undefined)),
    VOID,
  );
});

test('an authenticator and a mailed code confirm one action together', () => {
  const totpSeed = 'KZXW6ZDFNRUW4Z3TMFXGIYTP';
  const account = openAccount({ ...PERSON, secondFactor: 'APP', totpSeed });
  const { otpId } = sendCode(call, account, 'contact');
  const { otpId: emailOtpId } = sendCode(call, account, 'contact', 'MAIL');
  // Only the second call wrote a letter, as an app makes its own codes.
  const { code: emailOtpCode = '', kind } = brokerage.outbox[0]!;
  assert.equal(kind, 'mail');
  const shown = totp(totpSeed, Date.now());
  const right = { otpId, otp: shown };
  const mailed = { emailOtpId, emailOtpCode };
  const tryOut = (otp: typeof right, mail?: typeof mailed) =>
    said(() => checkBothCodes(account, 'contact', otp, mail));

  // Both codes are checked before either ticket is deleted, so this failure and the next leave
  // everything usable for the third attempt.
  assert.equal(tryOut({ otpId, otp: totp(totpSeed, 0) }, mailed), 'Wrong code.');
  assert.equal(tryOut(right), VOID);
  assert.equal(tryOut(right, mailed), '');
  assert.equal(tryOut(right, mailed), VOID);
});

test('without a second factor no code is asked for, and none can be', () => {
  const account = openAccount({ ...PERSON, secondFactor: 'NOT_ACTIVATED' });
  checkCode(account, 'password', undefined);
  assert.match(
    said(() => sendCode(call, account, 'password')),
    /set up two-factor/,
  );
});

/*
 * Lets a signed-in member bind an authenticator app, choose the factor in force and remove the app
 * again. Binding takes two calls: the query draws a secret and parks it, and the mutation moves it
 * to the account once the app has shown a right code for it. Switching and removing take two as
 * well, one that sends a code and one that spends it. The factor in force and the bound seed are
 * on the account itself, the rest is kept beside it.
 */
import { randomBytes } from 'node:crypto';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { checkCode, sendCode, type Way } from '../codes.ts';
import { member } from './sessions.ts';
import { isTotp, seedOf } from './totp.ts';

/**
 * Tickets are found by purpose and way, so the call that sends and the call that checks must pass
 * the same text.
 */
const SWITCH = 'change second factor';
const REMOVE = 'remove authenticator';

interface Factors {
  /** Whether codes can be sent by SMS. */
  hasSms: boolean;
  /** What was shown to be put into an authenticator app, and waits for the app's first code. */
  pendingSeed?: string;
}

/**
 * Worked out on first use and then kept, so it has to be read before secondFactor changes.
 * bindTOTPSeed does so, or a member with only the app would count as having SMS.
 */
const factorsOf = kept<Account, Factors>(({ secondFactor }) => ({
  hasSms: secondFactor !== 'NOT_ACTIVATED',
}));

/** Called when a phone number is confirmed: its first one makes SMS the second factor of whoever has none. */
export function setUpSms(account: Account) {
  factorsOf(account).hasSms = true;
  if (account.secondFactor === 'NOT_ACTIVATED') account.secondFactor = 'SMS';
}

export const enabledFactors = (account: Account) => [
  ...(factorsOf(account).hasSms ? ['SMS'] : []),
  ...(account.totpSeed ? ['APP'] : []),
];

/** What confirms a removal: an authenticator can be bound without being the factor in force. */
const wayOfRemoval = ({ secondFactor }: Account): Way =>
  secondFactor === 'NOT_ACTIVATED' ? 'APP' : secondFactor;

function checkSwitch(account: Account, factor: 'SMS' | 'APP') {
  if (!enabledFactors(account).includes(factor)) {
    throw new Refusal(5014, 'Please set up this method first.', '請先設定此驗證方式。');
  }
}

export const twoFactor: Area = {
  Query: {
    totpSeed(_, call) {
      const account = member(call);
      const secret = seedOf(randomBytes(20));
      // A later query replaces the secret, so only the one shown last can be bound.
      factorsOf(account).pendingSeed = secret;
      const label = encodeURIComponent(`Kestrova:${account.email}`);
      return { secret, otpauth: `otpauth://totp/${label}?secret=${secret}&issuer=Kestrova` };
    },
  },
  Mutation: {
    bindTOTPSeed({ totpSeedInput: { token, setAsDefault } }, call) {
      const account = member(call);
      const factors = factorsOf(account);
      if (!factors.pendingSeed || !isTotp(factors.pendingSeed, token)) {
        throw new Refusal(5004, 'Wrong code.', '驗證碼錯誤。');
      }
      account.totpSeed = factors.pendingSeed;
      factors.pendingSeed = undefined;
      if (setAsDefault) account.secondFactor = 'APP';
      return true;
    },

    sendUpdateTwoFactorOTP({ twoFactorInput: { authFactor } }, call) {
      const account = member(call);
      checkSwitch(account, authFactor);
      return sendCode(call, account, SWITCH);
    },

    updateTwoFactor({ twoFactorInput: { authFactor }, otpInput }, call) {
      const account = member(call);
      // Goes before checkCode, which uses the code up.
      checkSwitch(account, authFactor);
      checkCode(account, SWITCH, otpInput);
      account.secondFactor = authFactor;
      return true;
    },

    sendRemoveAuthenticatorOTP(_, call) {
      const account = member(call);
      // The way is given outright, as sendCode would refuse a member whose second factor is
      // NOT_ACTIVATED even with an app bound.
      return sendCode(call, account, REMOVE, wayOfRemoval(account));
    },

    removeAuthenticator({ otpInput }, call) {
      const account = member(call);
      checkCode(account, REMOVE, otpInput, wayOfRemoval(account));
      account.totpSeed = undefined;
      account.secondFactor = factorsOf(account).hasSms ? 'SMS' : 'NOT_ACTIVATED';
      return true;
    },
  },
  SimpleUser: {
    twoFactorType: (_, call) => member(call).secondFactor,
    smsTwoFactorSetup: (_, call) => factorsOf(member(call)).hasSms,
    appTwoFactorSetup: (_, call) => Boolean(member(call).totpSeed),
  },
};

import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { spend } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import type { AuthCodeInput } from '../schema.types.d.ts';
import { contactsOf } from '../wallet/contacts.ts';

/** The applications that may ask for access, by client id: what they are called, and where their flow goes on. */
const APPS: Record<string, { name: string; site: string }> = {
  taxmate: { name: 'TaxMate', site: 'https://taxmate.example/' },
  coinfolio: { name: 'Coinfolio', site: 'https://coinfolio.example/' },
  gridbot: { name: 'GridBot', site: 'https://gridbot.example/' },
  ledgerly: { name: 'Ledgerly 帳本', site: 'https://ledgerly.example/' },
};

const grantsOf = kept<Account, Map<string, number>>(
  () =>
    new Map(
      ['taxmate', 'coinfolio', 'gridbot'].map((clientId, index) => [
        clientId,
        Date.now() - (index * 40 + 3) * DAY,
      ]),
    ),
);

function checkRequest({ clientId = '', redirectUri = '', scope }: AuthCodeInput) {
  const app = APPS[clientId];
  if (!app || !redirectUri.startsWith(app.site)) {
    throw new Refusal(12001, 'There is no such application.', '查無此應用程式。');
  }
  if (!scope) throw new Refusal(12002, 'Nothing is asked for.', '未要求任何權限。');
  return { clientId, redirectUri };
}

/** What a partner asks members to confirm, by the token in its link. */
const PARTNER_REQUESTS: Record<string, (account: Account) => unknown> = {
  contact: (account) =>
    contactsOf(account).unshift({
      __typename: 'MemberContact',
      id: randomUUID(),
      name: 'Coinfolio',
      isInternal: true,
      currency: 'BTC',
      email: 'company@example.com',
    }),
  withdrawal: (account) =>
    spend(account, {
      type: 'INTERNAL_SEND',
      currency: 'USDT',
      value: '50',
      recipient: { email: 'company@example.com' },
    }),
};

/** The requests that an account has confirmed: each serves once. */
const confirmedBy = kept<Account, Set<string>>(() => new Set());

function checkToken(account: Account, kind: string, token: string) {
  if (token !== kind || confirmedBy(account).has(token)) {
    throw new Refusal(12003, 'This request is no longer valid.', '此請求已失效。');
  }
}

function confirm(account: Account, token: string) {
  PARTNER_REQUESTS[token]!(account);
  confirmedBy(account).add(token);
  return true;
}

export const apps: Area = {
  Query: {
    authApps: (_, call) =>
      [...grantsOf(member(call))].map(([clientId, grantedAt]) => ({
        clientId,
        name: APPS[clientId]!.name,
        grantedAt,
      })),
  },
  Mutation: {
    deleteAuthApp({ cid }, call) {
      if (grantsOf(member(call)).delete(cid)) return true;
      throw new Refusal(12001, 'There is no such application.', '查無此應用程式。');
    },

    authCode({ authCodeInput }, call) {
      checkRequest(authCodeInput);
      return sendCode(call, member(call), 'authorise');
    },
    authCodeVerify({ authCodeInput, otpInput }, call) {
      const account = member(call);
      const { clientId, redirectUri } = checkRequest(authCodeInput);
      checkCode(account, 'authorise', otpInput);
      grantsOf(account).set(clientId, Date.now());
      const redirect = new URL(redirectUri);
      redirect.searchParams.set('code', randomUUID());
      redirect.searchParams.set('state', authCodeInput.state ?? '');
      return { redirectUrl: String(redirect) };
    },

    partnerContactOtpId({ token }, call) {
      const account = member(call);
      checkToken(account, 'contact', token);
      return {
        ...sendCode(call, account, 'partner contact'),
        currentTwoFactor: account.secondFactor,
      };
    },
    addPartnerContact({ token, otpInput }, call) {
      const account = member(call);
      checkToken(account, 'contact', token);
      checkCode(account, 'partner contact', otpInput);
      return confirm(account, token);
    },

    partnerWithdrawalOtpId({ token }, call) {
      const account = member(call);
      checkToken(account, 'withdrawal', token);
      return {
        ...sendCode(call, account, 'partner withdrawal'),
        currentTwoFactor: account.secondFactor,
      };
    },
    partnerWithdraw({ token, otpInput }, call) {
      const account = member(call);
      checkToken(account, 'withdrawal', token);
      checkCode(account, 'partner withdrawal', otpInput);
      return confirm(account, token);
    },
  },
};

import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area, type Brokerage } from '../brokerage.ts';
import { checkBothCodes, sendCode } from '../codes.ts';
import { pageOf } from '../pages.ts';
import type { ContactInput } from '../schema.types.d.ts';
import { addressOn, isAddress, isSuspended, networksOf } from './networks.ts';

export interface Contact {
  __typename: 'CryptoContact' | 'MemberContact';
  id: string;
  name: string;
  isInternal: boolean;
  currency: string;
  address?: string;
  currencyVersion?: string;
  currencyProtocolName?: string;
  email?: string;
}

type Known = { name: string; currency: string; isInternal?: boolean; id?: string };

const byEmail = ({ name, currency, id = randomUUID() }: Known, email: string): Contact => ({
  __typename: 'MemberContact',
  id,
  name,
  isInternal: true,
  currency,
  email,
});

function byAddress(known: Known, currencyVersion: string, address?: string): Contact {
  const { name, currency, isInternal = false, id = randomUUID() } = known;
  const network = networksOf(currency).find((each) => each.id === currencyVersion)!;
  return {
    __typename: 'CryptoContact',
    id,
    name,
    isInternal,
    currency,
    address: address ?? addressOn(network, name),
    currencyVersion,
    currencyProtocolName: network.protocol,
  };
}

/** An account of the product in which whoever sends coins there takes part. */
const DEFI_ACCOUNT = 'defi-1@kestrova.example';

const NAMES = ['Amy', 'Ben', '陳怡安', 'Dora', '林冠宇', 'Finn', 'Grace', '黃詩涵', 'Ivan'];

/** As many as take more than two pages. */
const MANY = Array.from({ length: 45 }, (_, index) => {
  const name = `${NAMES[index % NAMES.length]} ${String(index + 1).padStart(2, '0')}`;
  const networks = networksOf('USDT');
  return byAddress({ name, currency: 'USDT' }, networks[index % networks.length]!.id);
});

/** Whoever has coins to send has sent some before. */
export const contactsOf = kept((account: Account): Contact[] =>
  account.owns.BTC
    ? [
        byAddress({ name: 'Hardware wallet', currency: 'BTC' }, 'btc'),
        byAddress({ name: 'Account at QOX', currency: 'BTC', isInternal: true }, 'btc'),
        byEmail({ name: '黃雅婷', currency: 'BTC' }, 'empty@example.com'),
        byEmail({ name: 'Orbela', currency: 'BTC' }, DEFI_ACCOUNT),
        byAddress({ name: 'Savings', currency: 'XLM' }, 'xlm'),
        byAddress({ name: 'Sneakers', currency: 'GMT' }, 'gmt'),
        byAddress({ name: 'Hardware wallet', currency: 'ETH' }, 'eth'),
        ...MANY.map((contact) => ({ ...contact, id: randomUUID() })),
      ]
    : [],
);

export function contactOf(account: Account, id: string) {
  const contact = contactsOf(account).find((each) => each.id === id);
  if (contact) return contact;
  throw new Refusal(8002, 'There is no such contact.', '查無此聯絡人。');
}

function newContact(input: ContactInput, { accounts }: Brokerage): Contact {
  const { address, currencyVersion } = input;
  if (address.includes('@')) {
    const isKnown = [DEFI_ACCOUNT, ...accounts.map(({ email }) => email)].includes(address);
    if (isKnown) return byEmail(input, address);
    throw new Refusal(8003, 'There is no such member.', '查無此會員。');
  }
  const network = networksOf(input.currency).find(({ id }) => id === currencyVersion);
  if (!network || !isAddress(network, address)) {
    throw new Refusal(
      8001,
      'This is no address on the chosen network.',
      '此地址不屬於所選的主網。',
    );
  }
  return byAddress(input, network.id, address);
}

const PURPOSE = 'add contact';

export const contacts: Area = {
  Query: {
    currencyProtocols: ({ currency }) =>
      networksOf(currency).map(({ id, protocol }) => ({ id, protocol })),
  },
  Mutation: {
    sendAddContactOTP: ({ mode }, call) =>
      sendCode(call, member(call), PURPOSE, mode === 'email' ? 'MAIL' : undefined),

    addContact({ contactInput, otpInput, emailOtpInput }, call) {
      const account = member(call);
      const contact = newContact(contactInput, call.brokerage);
      checkBothCodes(account, PURPOSE, otpInput, emailOtpInput);
      contactsOf(account).unshift(contact);
      return contact;
    },

    deleteContact({ contactId }, call) {
      const all = contactsOf(member(call));
      all.splice(all.indexOf(contactOf(member(call), contactId)), 1);
      return true;
    },
  },
  Me: {
    contacts({ currency, pageInput }, call) {
      const all = contactsOf(member(call));
      return pageOf(currency ? all.filter((each) => each.currency === currency) : all, pageInput);
    },
  },
  CryptoContact: {
    suspended: (_, { brokerage }, { currencyVersion = '' }: Contact) =>
      isSuspended(brokerage, currencyVersion),
  },
  MemberContact: { suspended: () => false },
};

/*
 * Keeps each account's address book for NFTs, with every contact bound to a chain by its coin.
 * Adding one takes codes that were sent beforehand for the same purpose; deleting takes none.
 * Lists are changed in place, and the network's name and state are looked up on each query instead
 * of being stored with the contact.
 */
import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { checkBothCodes, sendCode } from '../codes.ts';
import { pageOf } from '../pages.ts';
import { addressOn, isAddress, networksOf } from '../wallet/networks.ts';
import { CHAINS, isStopped } from './networks.ts';

export interface NftContact {
  id: string;
  name: string;
  address: string;
  coin: string;
}

const ETHEREUM = networksOf('ETH')[0]!;

const know = (name: string, coin: string, address = addressOn(ETHEREUM, name)): NftContact => ({
  id: randomUUID(),
  name,
  address,
  coin,
});

/**
 * Only accounts that own QOX start with contacts; others begin with an empty list.
 */
const contactsOf = kept((account: Account): NftContact[] =>
  account.owns.QOX
    ? [
        know('Hardware wallet', 'eth'),
        know('Amy’s gallery', 'eth'),
        know('Hardware wallet', 'polygonmatic'),
        know('陳怡安', 'polygonmatic'),
      ]
    : [],
);

/**
 * Searches the account's own list alone, so another member's id is refused like an unknown one.
 */
export function nftContactOf(account: Account, id: string) {
  const contact = contactsOf(account).find((each) => each.id === id);
  if (contact) return contact;
  throw new Refusal(8002, 'There is no such contact.', '查無此聯絡人。');
}

/**
 * Finds nothing for an unknown coin despite its type; addNftContact relies on that to turn such
 * coins away.
 */
export const chainOf = ({ coin }: Pick<NftContact, 'coin'>) =>
  Object.values(CHAINS).find((chain) => chain.coin === coin)!;

const PURPOSE = 'add NFT contact';

export const contacts: Area = {
  Query: {
    nftContacts({ coin, pageInput }, call) {
      const all = contactsOf(member(call));
      return pageOf(coin ? all.filter((each) => each.coin === coin) : all, pageInput);
    },
  },
  Mutation: {
    sendAddNftContactOTP: ({ mode }, call) =>
      sendCode(call, member(call), PURPOSE, mode === 'email' ? 'MAIL' : undefined),

    addNftContact({ nftContactInput: { name, coin, address }, otpInput, emailOtpInput }, call) {
      const account = member(call);
      // The address is checked by Ethereum's rules whichever chain the coin names.
      if (!chainOf({ coin }) || !isAddress(ETHEREUM, address)) {
        throw new Refusal(8001, 'This is no address on the chain.', '此地址不屬於該區塊鏈。');
      }
      // Before the contact is made, so that a refusal here adds nothing.
      checkBothCodes(account, PURPOSE, otpInput, emailOtpInput);
      const contact = know(name, coin, address);
      contactsOf(account).unshift(contact);
      return contact;
    },

    deleteNftContact({ nftContactId }, call) {
      const all = contactsOf(member(call));
      // An unknown id throws before splice runs; otherwise indexOf would give -1 and the last
      // contact would go.
      all.splice(all.indexOf(nftContactOf(member(call), nftContactId)), 1);
      return true;
    },
  },
  NftContact: {
    networkName: (_, __, contact: NftContact) => chainOf(contact).network,
    suspended: (_, { brokerage }, contact: NftContact) =>
      isStopped(brokerage, chainOf(contact).network),
  },
};

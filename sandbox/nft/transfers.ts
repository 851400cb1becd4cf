/*
 * Sends an NFT to one of the member's contacts, in two steps with a code in between. Both steps
 * run the same check, and the second one pays the fee, locks one copy and records the transfer.
 * The copy leaves the member only when the timer fires, which confirms the transfer and lowers
 * both counts.
 */
import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import type { Account, Area, Brokerage } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { nftTransfersOf } from '../history/nfts.ts';
import { pay } from '../holdings.ts';
import type { NftTransactionInput } from '../schema.types.d.ts';
import { demand } from '../trade/deals.ts';
import { chainOf, nftContactOf } from './contacts.ts';
import { nftOf, nftsOf } from './holdings.ts';
import { addressOf, CHAINS, demandMoving, newHash } from './networks.ts';

const PURPOSE = 'send NFT';

/** Until the chain has it, the NFT stays with the member and can't be sent again. */
const ON_ITS_WAY = 20_000;

function check(account: Account, input: NftTransactionInput, brokerage: Brokerage) {
  // Both lookups go through the member's own lists, by the ids given.
  const nft = nftOf(account, input.ownershipId);
  const contact = nftContactOf(account, input.contactId);
  const chain = chainOf(contact);
  demand(account.level >= 1, 7003, 'This takes level 1.', '此功能需要 LV1。');
  demand(input.amount === 1, 9201, 'NFTs are sent one by one.', 'NFT 須逐一發送。');
  // Compares copies, not entries: with 2 copies and 1 locked, another may go.
  demand(nft.locked < nft.count, 9202, 'This NFT is on its way already.', '此 NFT 已在發送中。');
  // Compares the objects themselves, so chainOf has to return an entry of CHAINS and not a copy of
  // it.
  demand(
    CHAINS[nft.collection.network] === chain,
    9203,
    'This contact is on another chain.',
    '此聯絡人位於其他區塊鏈。',
  );
  demandMoving(brokerage, chain);
  return { nft, contact, fee: chain.fee };
}

export const transfers: Area = {
  Mutation: {
    sendNftWithdrawOTP({ transactionInput }, call) {
      check(member(call), transactionInput, call.brokerage);
      return sendCode(call, member(call), PURPOSE);
    },

    nftWithdraw({ transactionInput, otpInput }, call) {
      const account = member(call);
      const { nft, contact, fee } = check(account, transactionInput, call.brokerage);
      checkCode(account, PURPOSE, otpInput);
      // Paid before the copy is locked, so a refused payment leaves the NFT free to send.
      pay(account, ['QOX', fee]);
      nft.locked += 1;
      const transfer = {
        id: randomUUID(),
        type: 'withdraw' as const,
        state: 'submitting',
        name: nft.name,
        tokenId: nft.tokenId,
        network: nft.collection.network,
        fromAddress: addressOf(account),
        toAddress: contact.address,
        fee,
        txid: null,
        createdAt: Date.now(),
        updatedAt: Date.now(),
      };
      nftTransfersOf(account).unshift(transfer);
      setTimeout(() => {
        // Updates the object that is already in the history.
        Object.assign(transfer, { state: 'confirmed', txid: newHash(), updatedAt: Date.now() });
        // Both counts fall together, so the number of free copies stays as it was when the copy
        // was locked.
        nft.locked -= 1;
        nft.count -= 1;
        const all = nftsOf(account);
        // An entry with copies left stays in the list. The last copy takes the entry with it,
        // found by identity, so entries must be changed in place and never replaced.
        if (nft.count === 0) all.splice(all.indexOf(nft), 1);
      }, ON_ITS_WAY).unref();
      return transfer;
    },
  },
};

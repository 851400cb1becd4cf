import { ifKnown } from '@/api/client/partialResultLink';
import { graphql } from '@/api/graphql';
import { memberPages, type EntryOf } from '@/api/operations/memberPages';
import { balanceIn } from '@/api/operations/balances';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { openHistory } from '@/widgets/links/openHistory';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';

const CONTACT = graphql(`
  fragment NftContactInBook on NftContact @_unmask {
    id
    name
    suspended
    address
    networkName
  }
`);

/** The address book of a chain, named by its coin. */
export const nftContactPages = memberPages(
  '_GetContact',
  graphql(
    `
      query GetNftContactPage($coin: String, $pageInput: PageInput) {
        nftContacts(coin: $coin, pageInput: $pageInput) {
          ...NftContactInBook
        }
      }
    `,
    [CONTACT],
  ),
  (data) => data.nftContacts,
);

export type NftContact = EntryOf<typeof nftContactPages>;

/** All of it at once. */
export const useAllNftContacts = memberQuery(
  '_GetALLNftContacts',
  graphql(
    `
      query GetALLNftContacts($coin: String) {
        nftContacts(coin: $coin) {
          ...NftContactInBook
        }
      }
    `,
    [CONTACT],
  ),
  ({ nftContacts }) => nftContacts ?? [],
);

/** Sends the code of the second factor or, with the mode "email", the other one that a new contact takes. */
export const sendAddNftContactOTP = mutation(
  '_SendAddNftContactOTP',
  graphql(`
    mutation SendAddNftContactOTP($nftContactInput: NftContactInput!, $mode: String) {
      sendAddNftContactOTP(nftContactInput: $nftContactInput, mode: $mode) {
        otpId
      }
    }
  `),
);

export const addNftContact = mutation(
  '_AddNftContact',
  graphql(`
    mutation AddNftContact(
      $nftContactInput: NftContactInput!
      $otpInput: OTPInput!
      $emailOtpInput: EmailOTPInput
    ) {
      addNftContact(
        nftContactInput: $nftContactInput
        otpInput: $otpInput
        emailOtpInput: $emailOtpInput
      ) {
        id
      }
    }
  `),
);

export const deleteNftContact = mutation(
  '_DeleteNftContact',
  graphql(`
    mutation DeleteNftContact($nftContactId: ID!) {
      deleteNftContact(nftContactId: $nftContactId)
    }
  `),
);

/** Where the server names no fee. */
const STANDARD_FEE = '10';

/** What is to be sent, to whom it may go, what that costs and what there is to pay it with, both in QOX. */
export const useSending = memberQuery(
  '_qoxBalance',
  graphql(
    `
      query qoxBalance($sn: String!, $coin: String, $protocol: String!) {
        nftOwnership(sn: $sn) {
          id
          nft {
            id
            name
            tokenId
            imgUrl
            imgMimeType
          }
        }
        nftContacts(coin: $coin) {
          ...NftContactInBook
        }
        nftWithdrawalFee(protocol: $protocol)
        me {
          asset(currency: QOX) {
            balance
          }
        }
      }
    `,
    [CONTACT],
  ),
  ({ nftOwnership, nftContacts, nftWithdrawalFee, me }) => {
    const nft = ifKnown(nftOwnership?.nft, 'tokenId');
    const balance = balanceIn(me?.asset);
    return nft && balance && nftContacts !== undefined && nftWithdrawalFee !== undefined
      ? { nft, contacts: nftContacts ?? [], fee: nftWithdrawalFee ?? STANDARD_FEE, balance }
      : undefined;
  },
  { allowPartial: true, latestOnly: true },
);

export const sendNftWithdrawOTP = mutation(
  '_SendNftWithdrawOTP',
  graphql(`
    mutation SendNftWithdrawOTP($transactionInput: NftTransactionInput!) {
      sendNftWithdrawOTP(transactionInput: $transactionInput) {
        otpId
      }
    }
  `),
);

const nftWithdraw = mutation(
  '_NftWithdraw',
  graphql(`
    mutation NftWithdraw($transactionInput: NftTransactionInput!, $otpInput: OTPInput!) {
      nftWithdraw(transactionInput: $transactionInput, otpInput: $otpInput) {
        id
      }
    }
  `),
);

type Sent = {
  transactionInput: { ownershipId: string; contactId: string; amount: number };
  /** By which it is known again in the history. */
  tokenId: string | null;
  address: string | null;
};

export const useNftWithdraw = sendOnce('nft transfer', {
  send: ({ transactionInput }: Sent, otpInput: OtpInput) =>
    nftWithdraw('WithdrawNftDetailScreen', { transactionInput, otpInput }),
  newest: graphql(`
    query WithdrawNftDetailScreen_GetNewest {
      nftTransactions(pageInput: { pageSize: "50", after: "0" }) {
        id
        type
        tokenId
        toAddress
      }
    }
  `),
  entriesOf: (data) => data.nftTransactions,
  isOurs: ({ type, tokenId, toAddress }, sent) =>
    matches([type, 'withdraw'], [tokenId, sent.tokenId], [toAddress, sent.address]),
  openList: () => openHistory('HistoryTransaction'),
});

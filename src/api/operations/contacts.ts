import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';
import { mutation } from './mutation';

/** The address book of NFTs. */

const useNftContacts = memberQuery(
  '_GetNftContact',
  graphql(`
    query GetNftContact {
      nftContacts {
        id
        name
        suspended
        address
        networkName
      }
    }
  `),
  (data) => data?.nftContacts,
);

/** The server has no query for one contact alone. */
export function useNftContact(caller: string, id: string) {
  const { data, ...state } = useNftContacts(caller);
  return { ...state, data: data?.find((contact) => contact.id === id) };
}

/** The NFT contacts of one chain, named by its coin. */
export const useAllNftContacts = memberQuery(
  '_GetALLNftContacts',
  graphql(`
    query GetALLNftContacts($coin: String) {
      nftContacts(coin: $coin) {
        id
        name
        suspended
        address
        networkName
      }
    }
  `),
  (data) => data?.nftContacts,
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

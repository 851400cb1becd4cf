import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';
import { mutation } from './mutation';

/** The two address books: of coins, and of NFTs. */

const useContacts = memberQuery(
  '_GetContact',
  graphql(`
    query GetContact {
      me {
        contacts {
          id
          name
          suspended
          ... on CryptoContact {
            address
            currency
          }
          ... on MemberContact {
            email
          }
        }
      }
    }
  `),
  (data) => data?.me?.contacts,
);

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
export function useContact(caller: string, id: string) {
  const { data, ...state } = useContacts(caller);
  return { ...state, data: data?.find((contact) => contact.id === id) };
}

export function useNftContact(caller: string, id: string) {
  const { data, ...state } = useNftContacts(caller);
  return { ...state, data: data?.find((contact) => contact.id === id) };
}

/** The contacts of one coin. */
export const useAllContacts = memberQuery(
  '_GetALLContacts',
  graphql(`
    query GetALLContacts($currency: CryptoCurrency) {
      me {
        contacts(currency: $currency) {
          id
          name
          isInternal
          suspended
          ... on CryptoContact {
            address
            currency
            currencyVersion
            currencyProtocolName
          }
          ... on MemberContact {
            email
          }
        }
      }
    }
  `),
  (data) => data?.me?.contacts ?? [],
);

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
  (data) => data?.nftContacts ?? [],
);

/** Sends the code of the second factor or, with the mode "email", the other one that a new contact takes. */
export const sendAddContactOTP = mutation(
  '_SendAddContactOTP',
  graphql(`
    mutation SendAddContactOTP($contactInput: ContactInput!, $mode: String) {
      sendAddContactOTP(contactInput: $contactInput, mode: $mode) {
        otpId
      }
    }
  `),
);

export const addContact = mutation(
  '_AddContact',
  graphql(`
    mutation AddContact(
      $contactInput: ContactInput!
      $otpInput: OTPInput!
      $emailOtpInput: EmailOTPInput
    ) {
      addContact(contactInput: $contactInput, otpInput: $otpInput, emailOtpInput: $emailOtpInput) {
        id
      }
    }
  `),
);

export const deleteContact = mutation(
  '_DeleteContact',
  graphql(`
    mutation DeleteContact($contactId: ID!) {
      deleteContact(contactId: $contactId)
    }
  `),
);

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

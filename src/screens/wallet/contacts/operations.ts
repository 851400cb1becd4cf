import { graphql } from '@/api/graphql';
import { memberPages } from '@/api/operations/memberPages';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';

const CONTACT = graphql(`
  fragment ContactInBook on Contact @_unmask {
    id
    name
    isInternal
    suspended
    ... on CryptoContact {
      address
      currencyVersion
      currencyProtocolName
    }
    ... on MemberContact {
      email
    }
  }
`);

export const contactPages = memberPages(
  '_GetContact',
  graphql(
    `
      query GetContactPage($currency: CryptoCurrency, $pageInput: PageInput) {
        me {
          contacts(currency: $currency, pageInput: $pageInput) {
            ...ContactInBook
          }
        }
      }
    `,
    [CONTACT],
  ),
  ({ me }) => me?.contacts,
);

export const useAllContacts = memberQuery(
  '_GetALLContacts',
  graphql(
    `
      query GetAllContacts($currency: CryptoCurrency) {
        me {
          contacts(currency: $currency) {
            ...ContactInBook
          }
        }
      }
    `,
    [CONTACT],
  ),
  (data) => data.me?.contacts ?? [],
  { latestOnly: true },
);

/** The networks on which a coin can be sent. */
export const useProtocols = memberQuery(
  '_GetProtocols',
  graphql(`
    query GetProtocols($currency: CryptoCurrency!) {
      currencyProtocols(currency: $currency) {
        id
        protocol
      }
    }
  `),
  (data) => data.currencyProtocols ?? [],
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

/** What every address book tells of somebody; a contact has an address or, for another member, an e-mail address. */
export type Contact = {
  id: string;
  name: string | null;
  suspended: boolean | null;
  isInternal?: boolean | null;
  address?: string | null;
  email?: string | null;
  /** The lower-case code of the coin on the contact's network, and what people call that. */
  currencyVersion?: string | null;
  currencyProtocolName?: string | null;
};

/** Where a contact is reached. */
export const placeOf = ({ email, address }: Pick<Contact, 'email' | 'address'>) =>
  email || address || '';

/** The contacts in whose name, address or e-mail address the text stands, in whatever case. */
export function findContacts<Known extends Contact>(contacts: readonly Known[], text: string) {
  const wanted = text.toLowerCase();
  return contacts.filter(({ name, address, email }) =>
    [name, address, email].some((part) => part?.toLowerCase().includes(wanted)),
  );
}

/**
 * The address in what was typed or scanned: a wallet's code or link has the coin in front of it, and what to send behind.
 * Chinese keyboards type wide letters and a wide ＠, which no address has.
 */
export const trimAddress = (text: string) =>
  text.normalize('NFKC').replace(/^\s*(?:bitcoin|litecoin):([^?\s]*).*/s, '$1');

import { SMART_CONTRACT_ERC20 } from '@/api/currency';

/** What the form for a new contact holds. */
export type Draft = {
  currency: string;
  name: string;
  /** The e-mail address of a member, or an address on a chain. */
  recipient: string;
  memo: string;
  /** The code of the coin on the chosen network; empty while none is chosen. */
  network: string;
};

export const isEmail = (recipient: string) => recipient.includes('@');

/** Without its memo, what is sent on Stellar to an exchange reaches nobody. */
const takesMemo = ({ currency, recipient }: Draft) => currency === 'XLM' && !isEmail(recipient);

export const canSave = (draft: Draft) =>
  Boolean(draft.name.trim() && draft.recipient.trim()) &&
  (!takesMemo(draft) || draft.memo.trim() !== '');

/** The contact as the server takes it. */
export function toContact(draft: Draft) {
  const { currency, name, network } = draft;
  const recipient = draft.recipient.trim();
  return {
    name,
    currency,
    address: takesMemo(draft) ? `${recipient} memo:${draft.memo.trim()}` : recipient,
    currencyVersion: isEmail(recipient) ? null : network,
  };
}

/** The keys of what to know before a coin is sent, as far as there is a text for it. */
export function notesOf(currency: string) {
  const coin = currency.toLowerCase();
  const group = coin in SMART_CONTRACT_ERC20 ? 'erc20' : coin;
  return { hint: `asset:send_desc.${coin}`, networks: `asset:send_info.${group}` };
}

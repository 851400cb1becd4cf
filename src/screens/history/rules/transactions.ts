import type { TextKey } from '@/texts/texts';

type Kind = {
  side: 'receive' | 'send' | 'withdraw';
  /** Between members, at no cost. */
  isFree?: boolean;
  /** Over a network, where everybody can look it up. */
  isOnChain?: boolean;
  /** Where it comes from or goes to when that is no other member and no address. Such a move costs nothing. */
  place?: TextKey;
  /** What its note is called; what has a place shows one only if this is given. */
  note?: TextKey;
};

const KINDS: Record<string, Kind> = {
  EXTERNAL_RECEIVE: { side: 'receive', isOnChain: true },
  INTERNAL_RECEIVE: { side: 'receive', isFree: true },
  CROSS_TRANSFER_RECEIVE: { side: 'receive', isFree: true },
  EMAIL_RECEIVE: { side: 'receive' },
  EMAIL_REQUEST: { side: 'receive' },
  LENDING_REFUND: { side: 'receive', place: 'yield:yield_wallet' },
  HOLDING_REWARD: { side: 'receive', place: 'stake:holding_reward' },
  LINE_BANK_DEPOSIT: {
    side: 'receive',
    place: 'payment_methods:line_bank',
    note: 'transaction:note',
  },
  REDEMPTION_REWARD: {
    side: 'receive',
    place: 'profile:redemption',
    note: 'transaction:event_name',
  },
  EXTERNAL_SEND: { side: 'send', isOnChain: true },
  INTERNAL_SEND: { side: 'send', isFree: true },
  CROSS_TRANSFER_SEND: { side: 'send', isFree: true },
  EMAIL_SEND: { side: 'send' },
  PAYMENT_NAME_SEND: { side: 'send' },
  LENDING: { side: 'send', place: 'yield:yield_wallet' },
  FIAT_WITHDRAWAL: { side: 'withdraw' },
};

/** Nothing is known of a type that the server has added since. */
export const kindOf = (type: string | null): Kind | undefined => KINDS[type ?? ''];

/** Money that has come in from a bank, by either road. */
export const isDeposit = (type: string | null) =>
  type === 'EXTERNAL_RECEIVE' || type === 'LINE_BANK_DEPOSIT';

import { PROTOCOLS } from '@/api/currency/protocols';

/** The chain that has a coin of its own; an address book is known by that. */
export const chainOf = (coin: string) => PROTOCOLS.find((known) => known.coin === coin);

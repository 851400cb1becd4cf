/*
 * Gathers the NFT areas into one list, for use as a unit.
 */
import { contacts } from './contacts.ts';
import { holdings } from './holdings.ts';
import { networks } from './networks.ts';
import { shop } from './shop.ts';
import { transfers } from './transfers.ts';

export const nft = [holdings, networks, contacts, transfers, shop];

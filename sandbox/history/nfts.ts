import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { DAY } from '../market/prices.ts';
import { pageOf } from '../pages.ts';

interface NftOrder {
  id: string;
  type: 'BUY' | 'SELL';
  state: string;
  name: string;
  currency: string;
  price: string;
  amount: string;
  serviceFee: string;
  serviceFeeCurrency: string;
  network: string;
  fromAddress: string;
  tokenIds: string[];
  txids: string[];
  createdAt: number;
  updatedAt: number;
}

interface NftTransfer {
  id: string;
  type: 'deposit' | 'withdraw';
  state: string;
  name: string;
  tokenId: string;
  network: string;
  fromAddress: string;
  toAddress: string;
  /** In QOX. */
  fee: string;
  txid: string | null;
  createdAt: number;
  updatedAt: number;
}

/** What the member has bought and sold, and what came from or went to an outside address; newest first. */
export const nftOrdersOf = kept<Account, NftOrder[]>(() => []);
export const nftTransfersOf = kept<Account, NftTransfer[]>(() => []);

function entryOf<Entry extends { id: string }>(entries: Entry[], id: string) {
  const entry = entries.find((each) => each.id === id);
  if (!entry) throw new Refusal(404, 'There is no such record.', '查無此紀錄。');
  return entry;
}

const HASH = '0x9fc76417374aa880d4449a1f7f31ec597f00b1f6f3dd2d66f4c9c6c445836d8b';
const SHOP = '0x71C7656EC7ab88b098defB751B7401B5f6d8976F';
const FRIEND = '0x52908400098527886E0F7030069857D2E4169EE7';

const CHAINS = ['ethmainnet', 'polygonmainnet'];
const ORDER_STATES = 'processing final confirmed cancelled submitted unknown submitting'.split(' ');
const TRANSFER_STATES = 'submitting confirmed submitted processing pending retryable'.split(' ');

/** So many records each, in every state, a week apart. */
const PAST = 24;

function pastOrder(index: number): NftOrder {
  const createdAt = Date.now() - (index * 7 + 1) * DAY;
  const tokenIds = index % 3 ? [String(4711 - index)] : [String(812 - index), String(813 - index)];
  return {
    id: randomUUID(),
    type: index % 5 === 4 ? 'SELL' : 'BUY',
    state: ORDER_STATES[index % ORDER_STATES.length]!,
    name: `Night Heron #${4711 - index}`,
    currency: 'TWD',
    price: '1000',
    amount: String(tokenIds.length),
    serviceFee: String(15 * tokenIds.length),
    serviceFeeCurrency: 'TWD',
    network: CHAINS[index % 2]!,
    fromAddress: SHOP,
    tokenIds,
    txids: index % 4 ? [HASH] : [],
    createdAt,
    updatedAt: createdAt + DAY / 24,
  };
}

function pastTransfer(index: number): NftTransfer {
  const createdAt = Date.now() - (index * 7 + 3) * DAY;
  const isOut = index % 2 === 0;
  return {
    id: randomUUID(),
    type: isOut ? 'withdraw' : 'deposit',
    state: TRANSFER_STATES[index % TRANSFER_STATES.length]!,
    name: `Night Heron #${4200 - index}`,
    tokenId: String(4200 - index),
    network: CHAINS[index % 2]!,
    fromAddress: isOut ? SHOP : FRIEND,
    toAddress: isOut ? FRIEND : SHOP,
    fee: isOut ? '12.5' : '0',
    txid: index % 6 ? HASH : null,
    createdAt,
    updatedAt: createdAt + DAY / 24,
  };
}

export const nfts: Area = {
  Query: {
    nftOrders: ({ pageInput }, call) => pageOf(nftOrdersOf(member(call)), pageInput),
    nftOrder: ({ id }, call) => entryOf(nftOrdersOf(member(call)), id),
    nftTransactions: ({ pageInput }, call) => pageOf(nftTransfersOf(member(call)), pageInput),
    nftTransaction: ({ id }, call) => entryOf(nftTransfersOf(member(call)), id),
  },

  open(account) {
    if (!account.owns.QOX) return;
    nftOrdersOf(account).push(...Array.from({ length: PAST }, (_, index) => pastOrder(index)));
    nftTransfersOf(account).push(
      ...Array.from({ length: PAST }, (_, index) => pastTransfer(index)),
    );
  },
};

/*
 * Sells NFTs for TWD. A purchase takes two calls, one that sends a code and one that confirms it,
 * and both run the same check. The confirmed call pays, raises the number sold and records an
 * order; a timer later makes the order final and puts the pieces into the member's list. Items
 * belong to the brokerage, so all members buy from the same stock, while the number bought is kept
 * for each account.
 */
import { randomUUID } from 'node:crypto';
import { member, visitor } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { nftOrdersOf } from '../history/nfts.ts';
import { pay } from '../holdings.ts';
import { DAY } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import type { NftMintInput } from '../schema.types.d.ts';
import { demand } from '../trade/deals.ts';
import {
  COLLECTIONS,
  heron,
  ODDITIES,
  withAddresses,
  type Collection,
  type Media,
} from './collections.ts';
import { nftsOf, own } from './holdings.ts';
import { CHAINS, demandMoving, newHash } from './networks.ts';

interface Item extends Media {
  id: string;
  collection: Collection;
  name: string;
  description: string;
  price: string;
  perServiceFee: string;
  /**
   * The most pieces one member may buy, counted over all purchases.
   */
  purchaseLimit: number;
  /**
   * The number already sold, not the number left, which is maxSupply less supply.
   */
  supply: number;
  /**
   * A value of 0 would mean no limit, as check skips both stock tests then.
   */
  maxSupply: number;
  marketSource: string;
  publicSaleStartAt: number | null;
  publicSaleEndAt: number | null;
}

const { herons, lanterns, oddities } = COLLECTIONS;

/** In days from now; without them an item is always on sale. */
const sale = (start: number, end: number) => ({
  publicSaleStartAt: Date.now() + start * DAY,
  publicSaleEndAt: Date.now() + end * DAY,
});

type Offer = Pick<Item, 'id' | 'name' | 'collection' | 'price'> & Partial<Item>;

/**
 * What the item brings replaces the defaults, so an offer without sale keeps both times null.
 */
const offer = (item: Offer): Item => ({
  description: 'Fresh from the studio.\\nIt arrives in your wallet within two hours.',
  perServiceFee: '12.3',
  purchaseLimit: 5,
  supply: 36,
  maxSupply: 100,
  marketSource: 'KESTROVA',
  publicSaleStartAt: null,
  publicSaleEndAt: null,
  ...item,
});

/**
 * The order of the spreads decides who names an item. The wish spreads its media first and then
 * sets a name of its own, while the last three take their names from the media.
 */
const itemsOf = kept<Brokerage, Item[]>(() => [
  offer({
    id: 'fledgling',
    name: 'Fledgling',
    collection: herons,
    price: '1500',
    ...heron(1),
    ...sale(-2, 30),
  }),
  offer({
    id: 'first-flight',
    name: 'First Flight',
    collection: herons,
    price: '2400',
    supply: 0,
    ...heron(2),
    ...sale(2, 30),
  }),
  offer({
    id: 'old-friend',
    name: 'Old Friend',
    collection: herons,
    price: '800',
    ...heron(3),
    ...sale(-30, -1),
  }),
  offer({
    id: 'snowbird',
    name: 'Snowbird',
    collection: herons,
    price: '12000',
    supply: 20,
    maxSupply: 20,
    ...heron(4),
    ...sale(-10, 10),
  }),
  offer({
    id: 'feather',
    name: 'A Feather for Everybody Who Comes to the Lagoon at Night',
    collection: herons,
    price: '0',
    perServiceFee: '0.2',
    purchaseLimit: 1,
    ...heron(6),
    ...sale(-1, 60),
  }),
  offer({
    id: 'moonlight',
    name: 'Moonlight',
    collection: herons,
    price: '1234.5',
    marketSource: 'OPENSEA',
    supply: 8,
    maxSupply: 10,
    ...heron(5),
  }),
  offer({
    id: 'wish',
    ...ODDITIES.video,
    name: '許願天燈',
    collection: lanterns,
    price: '300000',
    marketSource: 'PARTNER_ZIVUD',
    ...sale(-3, 12),
  }),
  ...['drawing', 'sound', 'model'].map((kind) =>
    offer({
      id: kind,
      collection: oddities,
      price: '640',
      marketSource: 'PARTNER',
      ...sale(-3, 12),
      ...ODDITIES[kind]!,
    }),
  ),
]);

function itemOf(brokerage: Brokerage, id: string) {
  const item = itemsOf(brokerage).find((each) => each.id === id);
  if (item) return item;
  throw new Refusal(404, 'This item is no longer on sale.', '此商品已下架。');
}

/** How many pieces of each item a member has bought. */
const purchasesOf = kept<Account, Map<string, number>>(() => new Map());

function show(item: Item, call: Call) {
  const account = visitor(call);
  // A visitor who isn't signed in has no account, and so has bought 0.
  const purchased = (account && purchasesOf(account).get(item.id)) ?? 0;
  return { ...withAddresses(item, call), currency: 'TWD', externalUrl: null, purchased };
}

/**
 * Runs before the code is sent and again when the purchase is confirmed, as stock, time and chain
 * may have changed in between. The first demand that fails decides the message. The balance isn't
 * looked at here but left to pay.
 */
function check(account: Account, { marketId, amount }: NftMintInput, brokerage: Brokerage) {
  const item = itemOf(brokerage, marketId);
  const { maxSupply, supply, purchaseLimit, publicSaleStartAt: start, publicSaleEndAt: end } = item;
  // Takes 1 to 999999 in plain digits. Anything else, such as '0', '02' or '1.5', becomes 0 and is
  // refused below.
  const count = /^[1-9]\d{0,5}$/.test(amount) ? Number(amount) : 0;
  // With a limit of 5 and 2 already bought, 3 remain.
  const allowed = purchaseLimit - (purchasesOf(account).get(marketId) ?? 0);
  demand(account.level >= 2, 7004, 'This takes level 2.', '此功能需要 LV2。');
  demand(count > 0, 9301, 'This is no number of pieces.', '數量有誤。');
  // A missing start counts as 0 and a missing end as Infinity, so an item without times passes
  // both tests.
  demand(Date.now() >= (start ?? 0), 9302, 'The sale has not started yet.', '尚未開賣。');
  demand(Date.now() <= (end ?? Infinity), 9303, 'The sale has ended.', '銷售已結束。');
  demand(!maxSupply || supply < maxSupply, 9304, 'Sold out.', '已售罄。');
  demand(
    !maxSupply || count <= maxSupply - supply,
    9305,
    `Only ${maxSupply - supply} left.`,
    `僅剩 ${maxSupply - supply} 件。`,
  );
  demand(
    count <= allowed,
    9306,
    `You may buy ${allowed} more of these.`,
    `您還可購買 ${allowed} 件。`,
  );
  // The network of a collection has to be a key of CHAINS.
  demandMoving(brokerage, CHAINS[item.collection.network]!);
  // Rounded up to whole dollars once for the whole purchase: two pieces at 12.3 make 24.6 and cost
  // 25, where rounding each piece would make 26.
  const serviceFee = new Decimal(item.perServiceFee).times(count).dp(0, Decimal.ROUND_CEIL);
  return { item, count, serviceFee };
}

const PURPOSE = 'buy NFT';

/** Until the chain has made the pieces. */
const MINTING = 4000;

export const shop: Area = {
  Query: {
    // Prizes are left out, since nothing in the shop belongs to them.
    nftMarketHomeList: (_, call) =>
      [herons, lanterns, oddities].map((collection) => withAddresses(collection, call)),

    nftMarkets({ collectionId }, call) {
      const items = itemsOf(call.brokerage).filter((item) => item.collection.id === collectionId);
      // A collection without items is refused just like an unknown one, because the answer takes
      // the collection from the first item.
      if (!items[0]) throw new Refusal(404, 'There is no such collection.', '查無此系列。');
      return {
        collection: withAddresses(items[0].collection, call),
        markets: items.map((item) => show(item, call)),
      };
    },

    nftMarket({ marketId }, call) {
      const item = itemOf(call.brokerage, marketId);
      return { collection: withAddresses(item.collection, call), market: show(item, call) };
    },
  },

  Mutation: {
    sendNftMintOTP({ nftMintInput }, call) {
      // Called only for its refusals, so that no code goes out for a purchase that can't succeed
      // as things stand.
      check(member(call), nftMintInput, call.brokerage);
      return sendCode(call, member(call), PURPOSE);
    },

    nftMint({ nftMintInput, otpInput }, call) {
      const account = member(call);
      const { item, count, serviceFee } = check(account, nftMintInput, call.brokerage);
      checkCode(account, PURPOSE, otpInput);
      // Comes before any change to stock or history, so a refused payment leaves both as they
      // were.
      pay(account, ['TWD', new Decimal(item.price).times(count)], ['TWD', serviceFee]);
      // Has to be read before supply grows. With 36 sold, a purchase of 2 gets the tokens 37 and
      // 38. Nothing is awaited from the check to the new supply, so no other purchase can get the
      // same numbers.
      const first = item.supply + 1;
      item.supply += count;
      const purchases = purchasesOf(account);
      purchases.set(item.id, (purchases.get(item.id) ?? 0) + count);
      const order = {
        id: randomUUID(),
        type: 'BUY' as const,
        state: 'submitted',
        name: item.name,
        currency: 'TWD',
        price: item.price,
        amount: String(count),
        serviceFee: serviceFee.toFixed(),
        serviceFeeCurrency: 'TWD',
        network: item.collection.network,
        fromAddress: item.collection.token,
        tokenIds: Array.from({ length: count }, (_, index) => String(first + index)),
        txids: [] as string[],
        createdAt: Date.now(),
        updatedAt: Date.now(),
      };
      nftOrdersOf(account).unshift(order);
      setTimeout(() => {
        // Changes the very object that stands in the history, so the order shows as final there.
        // All its pieces share one hash.
        Object.assign(order, { state: 'final', txids: [newHash()], updatedAt: Date.now() });
        const { name, description, collection, imgUrl, imgMimeType, fileUrl, mimeType } = item;
        // Only these fields go on to the NFT. Spreading the whole item would give every piece the
        // item's id in place of a random one.
        const media = { imgUrl, imgMimeType, fileUrl, mimeType };
        nftsOf(account).unshift(
          ...order.tokenIds.map((tokenId) =>
            own({ name, description, collection, tokenId, ...media }),
          ),
        );
      }, MINTING).unref();
      return order;
    },
  },

  setForAll: {
    /** Changes an item: when its sale starts or ends, in ms from now, or how many were sold. */
    offer(
      change: { id: string; startsIn?: number; endsIn?: number; supply?: number },
      brokerage: Brokerage,
    ) {
      const item = itemOf(brokerage, change.id);
      // Each part is compared with undefined because 0 has a meaning: a sale that starts right
      // now, or nothing sold.
      if (change.startsIn !== undefined) item.publicSaleStartAt = Date.now() + change.startsIn;
      if (change.endsIn !== undefined) item.publicSaleEndAt = Date.now() + change.endsIn;
      if (change.supply !== undefined) item.supply = change.supply;
    },
  },
  buttons: {
    'First Flight opens in half a minute': { offer: { id: 'first-flight', startsIn: 30_000 } },
  },
};

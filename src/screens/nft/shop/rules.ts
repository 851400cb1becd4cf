import { BigNumber, ceilN, formatDecimal, readNumber, type MaybeText } from 'kestrova-native-ui';

type Time = number | string | null | undefined;
type Count = number | null | undefined;

/** How an item stands: its times in ms since the epoch, how many pieces there are and how many were sold. */
type Sale = {
  supply: Count;
  maxSupply: Count;
  publicSaleStartAt: Time;
  publicSaleEndAt: Time;
};

/** When a sale starts or ends; nothing where it has no such time. */
export const timeOf = (time: Time) => Number(time) || undefined;

const STATES = {
  soldOut: ({ supply, maxSupply }: Sale) =>
    (maxSupply ?? 0) > 0 && (supply ?? 0) >= (maxSupply ?? 0),
  upcoming: ({ publicSaleStartAt }: Sale, now: number) => now < (timeOf(publicSaleStartAt) ?? 0),
  salesEnd: ({ publicSaleEndAt }: Sale, now: number) => now > (timeOf(publicSaleEndAt) ?? Infinity),
};

export type SaleState = keyof typeof STATES;

/** Why an item can't be bought now; nothing when it can. */
export const closedBy = (sale: Sale, now: number) =>
  (Object.keys(STATES) as SaleState[]).find((state) => STATES[state](sale, now));

/** What a list says of an item: nothing of one without times, and of one that ends before it starts that it has ended. */
export const labelOf = (sale: Sale, now: number) =>
  timeOf(sale.publicSaleStartAt) || timeOf(sale.publicSaleEndAt)
    ? (['soldOut', 'salesEnd', 'upcoming'] as const).find((state) => STATES[state](sale, now))
    : undefined;

type Limits = Pick<Sale, 'supply' | 'maxSupply'> & {
  purchaseLimit: Count;
  purchased: Count;
};

/** What remains, undefined while it isn't known. */
const rest = (all: Count, gone: Count) =>
  all === undefined || gone === undefined ? undefined : Math.max(0, (all ?? 0) - (gone ?? 0));

/** The pieces that are left, those that the member may still buy, and how many can be bought at once. */
export function countsOf({ supply, maxSupply, purchaseLimit, purchased }: Limits) {
  const left = rest(maxSupply, supply);
  const allowed = rest(purchaseLimit, purchased);
  const isKnown = left !== undefined && allowed !== undefined;
  return { left, allowed, most: isKnown ? Math.min(left, allowed) : undefined };
}

/** How many pieces to buy: never more than there are for the member, and one until the sale has begun. */
export function chosenAmount(limits: Limits, state: SaleState | undefined, picked: string) {
  if (state === 'upcoming') return '1';
  // While the limits aren't known, the server decides on a single piece.
  const { most = 1 } = countsOf(limits);
  return picked && String(Math.min(Number(picked), most));
}

type Price = { price: MaybeText; perServiceFee: MaybeText };

/** What a number of pieces costs. The fee is a whole number of TWD; nothing is known without the price or the fee. */
export function costOf({ price, perServiceFee }: Price, amount: string) {
  const list = readNumber(price)?.times(amount);
  const exact = readNumber(perServiceFee)?.times(amount);
  if (!list?.isFinite() || !exact) return undefined;
  const fee = new BigNumber(ceilN(exact, 0));
  return { list, fee, total: list.plus(fee) };
}

/** With all its decimals. */
export const inTwd = (value: BigNumber.Value) => `${formatDecimal(value, 20)} TWD`;

type Address = { protocol: string | null; address: string | null };

/** Where the pieces go: the member's address on the item's chain, or the only one that there is. */
export const addressFor = (addresses: readonly Address[], chain: string) =>
  addresses.length > 1 ? addresses.find(({ protocol }) => protocol === chain) : addresses[0];

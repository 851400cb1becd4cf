import { Amount, BigNumber, floorN, readNumber } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import { hasMarket, isFiat, SUPPORT_QUOTE_CURRENCIES, tradePrecision } from '@/api/currency';
import { PAYMENT_METHOD, type OrderSide } from '@/api/money/orders';
import type { Market, Ticker } from '@/api/money/useMarketTicker';
import { balanceIn } from '@/api/operations/balances';
import { STAGE } from '@/widgets/guards';

/** Undefined while it isn't known. */
export type Limit = { value: string; currency: string } | undefined;

/** The coin that is traded and what it is traded for. */
export type Traded = { side: OrderSide; base: string; quote: string };

export const basesFor = (quote: string, available: string[]) =>
  available.filter((base) => hasMarket(base, quote));

export const quotesFor = (base: string) =>
  SUPPORT_QUOTE_CURRENCIES.filter((quote) => hasMarket(base, quote));

/** Whoever thinks in USD pays with the coin that stands for it: the USD market itself asks for a bank account. */
export const firstQuote = (base: string, fiat: string) =>
  fiat === 'USD' && base !== 'USDC' ? 'USDC' : 'TWD';

/** Only a buy that is paid in a coin needs that coin's balance. */
export const balanceCurrencyOf = ({ side, base, quote }: Traded) =>
  side === 'buy' && !isFiat(quote) ? quote : base;

/** A market without a price says so by an empty text or a 0. */
const known = (price: string | null | undefined) =>
  price && new BigNumber(price).gt(0) ? price : undefined;

/** What one unit costs by a way to pay; undefined while the market has no price. */
export function buyPriceOf(ticker: Ticker | undefined, paymentType: string) {
  const prices = ticker?.buyPriceByType;
  const own = prices?.findLast((entry) => entry.paymentType === paymentType);
  const isUnknown = own
    ? hasFailed(own, 'price')
    : prices === undefined || prices?.some((entry) => hasFailed(entry, 'paymentType'));
  // The general price is that of the balance. Other ways to pay may cost more, which nobody knows while theirs fail.
  const hasGeneral = paymentType === PAYMENT_METHOD.TWD_BALANCE || !isUnknown;
  return known(own?.price) ?? (hasGeneral ? known(ticker?.buyPrice) : undefined);
}

export const orderPrice = (ticker: Ticker | undefined, side: OrderSide, paymentType: string) =>
  side === 'buy' ? buyPriceOf(ticker, paymentType) : known(ticker?.sellPrice);

function limitOf(sent: NonNullable<Market>['minBuyAmount'] | undefined): Limit {
  const value = readNumber(sent?.value ?? '')?.toFixed();
  return sent && value ? { value, currency: sent.currency ?? '' } : undefined;
}

/** The smallest and the largest order. */
export const limitsOf = (market: Market | undefined, side: OrderSide) =>
  side === 'buy'
    ? { minimum: limitOf(market?.minBuyAmount), maximum: limitOf(market?.maxBuyAmount) }
    : { minimum: limitOf(market?.minSellAmount), maximum: limitOf(market?.maxSellAmount) };

type Balances = { twdBalance?: string; usdBalance?: string };

/** What the order can be paid with: the coin to sell, or the currency to buy with; undefined while it isn't known. */
export function payingBalance(
  { side, quote }: Traded,
  { twdBalance, usdBalance }: Balances = {},
  asset: { balance: string | null | undefined } | null | undefined,
) {
  if (side === 'buy' && quote === 'TWD') return twdBalance;
  if (side === 'buy' && quote === 'USD') return usdBalance;
  return balanceIn(asset);
}

type Largest = Traded & {
  price: string;
  maximum: Limit;
  /** See `payingBalance`. */
  balance: string;
  accountLevel: number;
};

const roundedDown = (value: BigNumber, currency: string) => {
  const precision = tradePrecision(currency);
  return new Amount(floorN(value, precision), currency, precision);
};

/** What "Max" types: everything that there is, or the largest order. */
export function largestAmount({
  side,
  base,
  quote,
  price,
  maximum,
  balance,
  accountLevel,
}: Largest) {
  const held = new BigNumber(balance);
  const largest = new BigNumber(maximum?.value ?? Infinity);
  if (side === 'buy') {
    return held.gt(largest.times(price)) ? roundedDown(largest, base) : roundedDown(held, quote);
  }
  const isCapped = accountLevel > STAGE.CAN_RECEIVE_AND_SEND;
  return roundedDown(isCapped ? BigNumber.min(held, largest) : held, base);
}

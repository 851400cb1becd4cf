import { BigNumber, floorN, type Amount } from 'kestrova-native-ui';
import { FIAT_CURRENCY, isFiat } from '@/api/currency';
import {
  PAYMENT_LIMIT,
  PAYMENT_METHOD,
  type OrderSide,
  type PaymentMethod,
} from '@/api/money/orders';
import { STAGE } from '@/widgets/guards';

/**
 * Coming from the binding of a LINE Bank account, the member wants to pay with it. Where the money of a sale goes, no
 * link decides.
 */
export const getDefaultPaymentType = (side: OrderSide, lineBankBound: unknown): PaymentMethod =>
  side === 'buy' && lineBankBound === true ? PAYMENT_METHOD.LINE_BANK : PAYMENT_METHOD.TWD_BALANCE;

/** What takes the money with the order. Everything else leaves it to the member to go and pay. */
export const isPaidAtOnce = (paymentType: string) =>
  paymentType === PAYMENT_METHOD.TWD_BALANCE || paymentType === PAYMENT_METHOD.LINE_BANK;

type Offer = {
  quote: string;
  isLineBankBound: boolean;
  /** Whether that part of the app is switched on for the member. */
  isLineBankOn: boolean;
  isCorporate: boolean;
};

/** The ways to pay for a buy, in display order. */
export function methodsOnOffer({
  quote,
  isLineBankBound,
  isLineBankOn,
  isCorporate,
}: Offer): PaymentMethod[] {
  if (quote !== 'TWD') return [PAYMENT_METHOD.TWD_BALANCE];
  const hasLineBank = isLineBankBound && isLineBankOn && !isCorporate;
  return [
    PAYMENT_METHOD.TWD_BALANCE,
    ...(hasLineBank ? [PAYMENT_METHOD.LINE_BANK] : []),
    PAYMENT_METHOD.ATM,
    PAYMENT_METHOD.HILIFE,
  ];
}

export type PaymentChoice = {
  paymentType: PaymentMethod;
  /** Whether the balance pays as much as it can, and the method the rest. */
  debitFromBalance: boolean;
};

/** How much of an order the TWD balance can pay beside another method. Only whole units move. */
export const debitableFrom = (twdBalance: string | undefined) => floorN(twdBalance ?? 0, 0);

type Payment = PaymentChoice & {
  /** What the order costs. */
  total: Amount;
  /** What the member has of the quote currency; undefined while it isn't known. */
  balance: string | undefined;
};

/** Whether a buy can be paid, and what stands in its way. */
export function checkPayment({ paymentType, total, balance, debitFromBalance }: Payment) {
  const cost = new BigNumber(total.value);
  const isShort = balance !== undefined && cost.gt(balance);
  const isSplit = isShort && debitFromBalance && !isPaidAtOnce(paymentType);
  const part = isSplit ? cost.minus(debitableFrom(balance)) : cost;
  // A limit without bound is no number, and nothing exceeds it.
  const isExceeded = part.gt(PAYMENT_LIMIT[paymentType] ?? NaN);
  const isPayable =
    paymentType === PAYMENT_METHOD.TWD_BALANCE ? cost.lte(balance ?? NaN) : !isExceeded;
  return { isShort, isSplit, isExceeded, isPayable };
}

type Member = { accountLevel: number; isUsdBankVerified: boolean };

/** Fiats are for members who have been verified for them; coins can be traded for coins before. */
export const mayTradeFor = (quote: string, { accountLevel, isUsdBankVerified }: Member) =>
  !isFiat(quote) ||
  (accountLevel >= STAGE.CAN_TRADE_AND_ABOVE && (quote !== 'USD' || isUsdBankVerified));

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

type LastTradeTime = Record<'usd' | 'twd', string | number | null | undefined>;

/** An order in one fiat closes the other fiat's market for a day. Gives when to try again, if it is closed. */
export function suspension(
  quote: string,
  lastTradeTime: LastTradeTime | null | undefined,
  now = Date.now(),
) {
  if (!isFiat(quote)) return undefined;
  const other = FIAT_CURRENCY[quote].restrictCurrency;
  const last = Number(lastTradeTime?.[FIAT_CURRENCY[other].market] ?? 0);
  return last > now - DAY ? { other, retryTime: last + DAY + MINUTE } : undefined;
}

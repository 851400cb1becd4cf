import { Amount, BigNumber, ceilN, readNumber } from 'kestrova-native-ui';
import {
  OrderSide,
  PAYMENT_METHOD,
  TRANSACTION_FEE,
  TRANSFER_FEE,
  UNLIMITED,
  type PaymentMethod,
} from './orders';

/** What the buyer pays on top; nothing is known of a method that the server has added since. */
const feeOf = (paymentType: string) => TRANSACTION_FEE[paymentType as PaymentMethod];

/** The amount that an order's record shows: with what the buyer paid on top, or without what the seller was charged. */
export function getCalculatedAmountValue(order: {
  side: OrderSide;
  paymentType: string;
  quoteAmount: { value: string };
  showTransferFee?: boolean;
}) {
  const { side, paymentType, quoteAmount, showTransferFee } = order;
  const value = new BigNumber(quoteAmount.value);
  if (side === OrderSide.BUY) return value.plus(feeOf(paymentType) ?? 0).toFixed();
  return value.minus(showTransferFee ? TRANSFER_FEE : 0).toFixed();
}

/** Money is paid in whole units, and never too little. */
const roundedUp = ({ currency, precision }: Amount, value: BigNumber) =>
  new Amount(ceilN(value, 0), currency, precision);

/** How an order is paid, part by part, when `debit` of it comes out of the TWD balance. */
export function getPaymentMethods(type: string, amount: Amount, debit = '0') {
  const fee = feeOf(type);
  const isSplit = new BigNumber(debit).gt(0) && type !== PAYMENT_METHOD.TWD_BALANCE;
  const rest = isSplit ? roundedUp(amount, new BigNumber(amount.value).minus(debit)) : amount;
  const fromBalance = {
    type: PAYMENT_METHOD.TWD_BALANCE,
    value: new Amount(debit, 'TWD', 0).toStringWithUnit(),
    fee,
  };
  return {
    amountPayable: fee ? roundedUp(rest, new BigNumber(rest.value).plus(fee)) : rest,
    paymentMethods: [
      ...(isSplit ? [fromBalance] : []),
      { type, value: rest.toStringWithUnit(), fee },
    ],
  };
}

/** A limit as a number: endless, or none (NaN) when the server tells nothing that can be read. */
const formatLimit = (limit: string) =>
  limit === UNLIMITED ? new BigNumber(Infinity) : (readNumber(limit) ?? new BigNumber(NaN));

/** The fee in TWD for paying out what a sale has brought. Above everybody's limit only companies may go, for more. */
export function calculateTransferFee(payout: {
  isCorporate: boolean;
  customerLimit?: string | null;
  globalLimit: string;
  amount: string;
  excessFee: string;
  transferFee: string;
}) {
  const global = formatLimit(payout.globalLimit);
  const isAbove =
    payout.isCorporate &&
    formatLimit(payout.customerLimit ?? '').gt(global) &&
    new BigNumber(payout.amount).gt(global);
  return isAbove ? payout.excessFee : payout.transferFee;
}

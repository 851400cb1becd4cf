/** What orders are made of: their sides, the ways to pay them, and what those cost. */

export const PAYMENT_METHOD = {
  ATM: 'ATM',
  HILIFE: 'HILIFE',
  TWD_BALANCE: 'TWD_BALANCE',
  USD_BALANCE: 'USD_BALANCE',
  SEVEN_ELEVEN: 'SEVEN_ELEVEN',
  LINE_BANK: 'LINE_BANK',
} as const;

export type PaymentMethod = keyof typeof PAYMENT_METHOD;

/** The largest amount in TWD per order; a text that is no number sets no limit. */
export const PAYMENT_LIMIT: Partial<Record<PaymentMethod, string>> = {
  ATM: 'UNLIMITED',
  HILIFE: '20000',
  TWD_BALANCE: 'UNLIMITED',
  SEVEN_ELEVEN: '20000',
  LINE_BANK: '100000',
};

/** What the buyer pays on top, in TWD. */
export const TRANSACTION_FEE: Partial<Record<PaymentMethod, number>> = {
  ATM: 0,
  HILIFE: 20,
  TWD_BALANCE: 0,
  SEVEN_ELEVEN: 25,
  LINE_BANK: 0,
};

/** Which side of an order the user typed. */
export const FIXED_AMOUNT = { VOLUME: 'volume', FUNDS: 'funds' } as const;

/** Fee in TWD for paying the proceeds of a sale into a bank account. */
export const TRANSFER_FEE = 15;

/** The server's word for a limit without bound. */
export const UNLIMITED = 'unlimited';

export const OrderSide = { BUY: 'buy', SELL: 'sell' } as const;

export type OrderSide = (typeof OrderSide)[keyof typeof OrderSide];

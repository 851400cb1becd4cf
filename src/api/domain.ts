/** Words of the server and rules of the business that several areas share. Most states arrive in lower case. */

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

export const TransactionSide = {
  RECEIVE: 'receive',
  SEND: 'send',
  WITHDRAW: 'withdraw',
  FIAT_WITHDRAW: 'withdraw',
} as const;

export const LendingProductStatus = {
  PENDING: 'pending',
  PUBLISHED: 'published',
  FUNDRAISING: 'fundraising',
  PREPARING: 'preparing',
  RUNNING: 'running',
  FINISHED: 'finished',
} as const;

export const LendingSubscriptionState = {
  SUBSCRIBED: 'subscribed',
  CANCELLED: 'cancelled',
  SETTLED: 'settled',
  PENDING: 'pending',
} as const;

export const StakeState = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  STAKED: 'staked',
  SUSPECT: 'suspect',
  REJECTED: 'rejected',
  UNSTAKING: 'unstaking',
  UNSTAKED: 'unstaked',
  EXPIRED: 'expired',
} as const;

export const NftTransactionStatus = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  PROCESSING: 'processing',
  PENDING: 'pending',
  RETRYABLE: 'retryable',
  CONFIRMED: 'confirmed',
} as const;

export const NftOrderState = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  PROCESSING: 'processing',
  UNKNOWN: 'unknown',
  CONFIRMED: 'confirmed',
  FINAL: 'final',
  CANCELLED: 'cancelled',
} as const;

/** The languages on offer, each in its own words; the first one follows the device and has a text. */
export const LANGUAGE = {
  default: 'preference:language.default',
  en: 'English',
  'zh-TW': '繁體中文',
} as const;

/** Where an e-invoice goes, and how the texts call it: `preference:invoice.phone_barcode`. */
export const CARRIER_TYPE = {
  PHONE_BARCODE: 'phone_barcode',
  EMPLOYER_ID: 'employer_id',
  NPO_CODE: 'npo_code',
  UNSET: 'unset',
} as const;

export const DEFAULT_CARRIER_TYPE = 'UNSET';

/** The carriers to choose from. */
export const DISPLAYED_CARRIER_TYPE = ['PHONE_BARCODE', 'EMPLOYER_ID', 'NPO_CODE'] as const;

/** The second factors, and how the texts call them: `preference:two_factor.sms`. */
export const TWO_FACTOR_TYPE = { SMS: 'sms', APP: 'app', NOT_ACTIVATED: 'unset' } as const;

/** Stands in place of every balance while the user hides them. */
export const HIDDEN_BALANCE = '******';

/** Stands in place of every price, balance or total that is still loading. */
export const LOADING_PLACEHOLDER = ' - -';

/** With small holdings hidden, what is worth less than this is left out. */
export const FILTERED_TWD = 30;
export const FILTERED_USD = 1;

export const ADDRESS_GENERATED_STATUS = {
  NO_ADDRESS: 'NO_ADDRESS',
  GENERATING: 'GENERATING',
  GENERATED: 'GENERATED',
} as const;

/** The network of a wallet code, as it stands beside the currency. */
export const CURRENCY_VERSION_TEXT: Record<string, string> = {
  usdt: 'ERC20',
  trc20usdt: 'TRC20',
  polygonusdt: 'POLYGON',
  bscusdt: 'BSC',
  usdc: 'ERC20',
  polygonusdc: 'POLYGON',
  splusdc: 'SOLANA',
  matic: 'ERC20',
  polygonmatic: 'POLYGON',
  btc: 'BTC',
  bscbtc: 'BSC',
  eth: 'ERC20',
  bsceth: 'BSC',
  arbeth: 'ARBITRUM',
  arbusdc: 'ARBITRUM',
};

/** The same networks by the names that deposit addresses carry. */
export const CHAIN_TYPE: Record<string, string> = {
  Ethereum: 'ERC20',
  Bitcoin: 'BTC',
  'erc-20': 'ERC20',
  'trc-20': 'TRC20',
  Polygon: 'POLYGON',
  Solana: 'SOLANA',
  BSC: 'BSC',
  Arbitrum: 'ARBITRUM',
};

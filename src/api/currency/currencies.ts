import { EXPLORERS } from '@/services/settings';

type Currency = {
  /** Decimals of the currency's price in each fiat. */
  twd?: number;
  usd?: number;
  erc20?: boolean;
  /** The block explorer, and the path in front of a transaction's id. */
  explorer?: string;
};

/** Every currency that the app knows. A code that begins with a chain is that coin on another network. */
const CURRENCIES: Record<string, Currency> = {
  TWD: { twd: 0, usd: 0 },
  USD: { twd: 0, usd: 2 },
  BTC: { twd: 0, usd: 0, explorer: 'bitcoin/btc/tx/' },
  ETH: { twd: 0, usd: 1, explorer: 'ethereum/tx/' },
  LTC: { twd: 1, usd: 2, explorer: 'multichain/litecoin/transaction/' },
  MITH: {},
  USDT: { twd: 3, usd: 4, explorer: 'ethereum/tx/' },
  TRC20USDT: { twd: 3, usd: 4, explorer: 'tron/#/transaction/' },
  POLYGONUSDT: { twd: 3, usd: 4, explorer: 'polygon/tx/' },
  USDC: { twd: 3, usd: 4, explorer: 'ethereum/tx/' },
  POLYGONUSDC: { twd: 3, usd: 4, explorer: 'polygon/tx/' },
  SPLUSDC: { twd: 3, usd: 4, explorer: 'solana/tx/' },
  ARBUSDC: { twd: 3, usd: 4, explorer: 'arbitrum/tx/' },
  DAI: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  LINK: { twd: 2, usd: 3, erc20: true, explorer: 'ethereum/tx/' },
  COMP: { twd: 1, usd: 2, erc20: true, explorer: 'ethereum/tx/' },
  PAXG: { twd: 0, usd: 1, erc20: true, explorer: 'ethereum/tx/' },
  QOX: { twd: 4, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  YFI: { twd: 0, usd: 1, erc20: true, explorer: 'ethereum/tx/' },
  GRT: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  DOGE: { twd: 4, usd: 4, explorer: 'dogecoin/tx/' },
  ADA: { twd: 3, usd: 4, explorer: 'cardano/en/transaction?id=' },
  DOT: { twd: 2, usd: 3, explorer: 'polkadot/extrinsic/' },
  MATIC: { twd: 3, usd: 4, explorer: 'ethereum/tx/' },
  POLYGONMATIC: { usd: 4, explorer: 'polygon/tx/' },
  UNI: { twd: 2, usd: 3, erc20: true, explorer: 'ethereum/tx/' },
  XLM: { twd: 4, usd: 4, explorer: 'multichain/stellar/transaction/' },
  FIL: { twd: 1, usd: 3, explorer: 'filecoin/en/message/' },
  AAVE: { twd: 1, usd: 2, erc20: true, explorer: 'ethereum/tx/' },
  AXS: { twd: 1, usd: 3, erc20: true, explorer: 'ethereum/tx/' },
  SLP: { twd: 4, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  SOL: { twd: 1, usd: 2, explorer: 'solana/tx/' },
  GALA: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  MANA: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  ALICE: { twd: 2, usd: 3, erc20: true, explorer: 'ethereum/tx/' },
  SAND: { twd: 2, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  LOOKS: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  APE: { twd: 2, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  XTZ: { twd: 3, usd: 4, explorer: 'tezos/' },
  GMT: { twd: 2, usd: 4, explorer: 'solana/tx/' },
  BNB: { twd: 1, usd: 2, explorer: 'bnb/tx/' },
  BSCUSDT: { twd: 3, usd: 4, explorer: 'bnb/tx/' },
  BSCBTC: { twd: 0, usd: 0, explorer: 'bnb/tx/' },
  BSCETH: { twd: 0, usd: 1, explorer: 'bnb/tx/' },
  ARBETH: { twd: 0, usd: 1, explorer: 'arbitrum/tx/' },
  ETC: { twd: 1, usd: 3, explorer: 'ethereumClassic/etc/mainnet/tx/' },
  ENS: { twd: 2, usd: 3, erc20: true, explorer: 'ethereum/tx/' },
  ALGO: { twd: 3, usd: 4, explorer: 'algorand/tx/' },
  CHZ: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  LDO: { twd: 3, usd: 4, erc20: true, explorer: 'ethereum/tx/' },
  ARB: { twd: 3, usd: 4, explorer: 'arbitrum/tx/' },
};

/** One value for each currency that has it, by code. */
function pick<Value>(value: (currency: Currency, code: string) => Value | undefined) {
  return Object.fromEntries(
    Object.entries(CURRENCIES).flatMap(([code, currency]) => {
      const picked = value(currency, code);
      return picked === undefined ? [] : [[code, picked] as const];
    }),
  );
}

/** The text key of a currency's name. */
export const CURRENCY_NAME_KEY = pick((_, code) => `currency:${code}` as const);

/** The address in front of a transaction's id. */
export const EXPLORER_URL = pick(({ explorer }) =>
  explorer?.replace(/^\w+/, (name) => EXPLORERS[name] ?? ''),
);

/** The tokens on Ethereum, by lower-case code. */
export const SMART_CONTRACT_ERC20 = Object.fromEntries(
  Object.keys(pick(({ erc20 }) => erc20)).map((code) => [code.toLowerCase(), { currency: code }]),
);

export const TWD_PRICE_PRECISION = pick(({ twd }) => twd);
export const DISPLAY_CURRENCY_WITH_USD_PRECISION = pick(({ usd }) => usd);

const SECOND = 1000;
export const DAY = 86_400 * SECOND;
const YEAR = 365 * DAY;

const CALM = 0.022;
const LIVELY = 0.035;
const PEGGED = 0.00005;

/** The coins on offer, in display order: their level in USD, and how far a price moves in a day. */
const LISTED: Record<string, [level: number, daily: number]> = {
  BTC: [96_000, CALM],
  ETH: [3_300, CALM],
  USDT: [1, PEGGED],
  USDC: [1, PEGGED],
  SOL: [185, LIVELY],
  BNB: [690, CALM],
  DOGE: [0.32, LIVELY],
  ADA: [0.92, LIVELY],
  QOX: [0.045, LIVELY],
  LINK: [21, LIVELY],
  LTC: [108, CALM],
  DOT: [6.8, LIVELY],
  MATIC: [0.48, LIVELY],
  UNI: [12.6, LIVELY],
  AAVE: [295, LIVELY],
  XLM: [0.41, LIVELY],
  ETC: [27, LIVELY],
  FIL: [5.2, LIVELY],
  ARB: [0.74, LIVELY],
  ALGO: [0.36, LIVELY],
  APE: [1.15, LIVELY],
  SAND: [0.56, LIVELY],
  MANA: [0.49, LIVELY],
  GALA: [0.036, LIVELY],
  AXS: [6.1, LIVELY],
  SLP: [0.0034, LIVELY],
  GMT: [0.15, LIVELY],
  LDO: [1.85, LIVELY],
  ENS: [34, LIVELY],
  GRT: [0.21, LIVELY],
  COMP: [78, LIVELY],
  YFI: [8_100, LIVELY],
  XTZ: [1.28, LIVELY],
  CHZ: [0.085, LIVELY],
  ALICE: [1.05, LIVELY],
  LOOKS: [0.052, LIVELY],
  DAI: [1, PEGGED],
  PAXG: [2_680, 0.007],
};

/** Offered only when a load of many markets is wanted. */
const UNLISTED: Record<string, [level: number, daily: number]> = {
  MITH: [0.0009, LIVELY],
  TRC20USDT: [1, PEGGED],
  POLYGONUSDT: [1, PEGGED],
  BSCUSDT: [1, PEGGED],
  POLYGONUSDC: [1, PEGGED],
  SPLUSDC: [1, PEGGED],
  ARBUSDC: [1, PEGGED],
  POLYGONMATIC: [0.48, LIVELY],
  BSCBTC: [96_000, CALM],
  BSCETH: [3_300, CALM],
  ARBETH: [3_300, CALM],
};

const FIATS: Record<string, [level: number, daily: number]> = {
  USD: [1, 0],
  TWD: [1 / 31.5, 0.0015],
};

const LEVELS = { ...LISTED, ...UNLISTED, ...FIATS };

export const LISTED_COINS = Object.keys(LISTED);
export const ALL_COINS = [...LISTED_COINS, ...Object.keys(UNLISTED)];

/** What a buyer pays on top of the average price, by payment type; a seller gets as much less as the best of them. */
const MARKUPS = {
  TWD_BALANCE: 0.0025,
  LINE_BANK: 0.0025,
  ATM: 0.005,
  HILIFE: 0.008,
  SEVEN_ELEVEN: 0.008,
};

/** A number from -1 to 1 that looks random and is always the same for the same point. */
function scatter(seed: number, point: number) {
  let mixed = Math.imul(seed ^ point, 0x9e3779b1);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 0x7fffffff - 1;
}

/** A smooth line through one scattered point for every whole number. */
function wave(seed: number, position: number) {
  const start = Math.floor(position);
  const part = position - start;
  const from = scatter(seed, start);
  return from + (scatter(seed, start + 1) - from) * part * part * (3 - 2 * part);
}

const seedOf = (code: string) =>
  Array.from(code).reduce((seed, sign) => Math.imul(seed, 31) + sign.charCodeAt(0), 7);

/**
 * What one unit is worth in USD at any time. Waves from a tenth of a second to half a year lie on top of each other,
 * each as high as a price wanders in that time, so that a live price, yesterday's and last year's chart agree.
 */
export function worth(code: string, time: number): number {
  const [level, daily] = LEVELS[code]!;
  if (daily === 0) return level;
  const seed = seedOf(code);
  let drift = code in FIATS ? 0 : 0.0003 * wave(seed, (time * 10) / SECOND);
  for (let period = SECOND; period < YEAR; period *= 4) {
    drift += daily * Math.sqrt(period / DAY) * wave(seed + period, time / period);
  }
  return level * Math.exp(drift);
}

export interface Prices {
  average: string;
  sell: string;
  buy: { type: string; price: string }[];
}

/** A market's prices at any time, written with five significant digits or, where it takes more, whole. */
export function pricesOf(coin: string, quote: string, time = Date.now()): Prices {
  const decimals = Math.max(0, 4 - Math.floor(Math.log10(LEVELS[coin]![0] / LEVELS[quote]![0])));
  const average = worth(coin, time) / worth(quote, time);
  const types = Object.entries(MARKUPS).slice(0, quote === 'TWD' ? undefined : 1);
  return {
    average: average.toFixed(decimals),
    sell: (average * (1 - MARKUPS.TWD_BALANCE)).toFixed(decimals),
    buy: types.map(([type, markup]) => ({
      type,
      price: (average * (1 + markup)).toFixed(decimals),
    })),
  };
}

/** The change over the last 24 hours, as a fraction. */
export function dailyChange(coin: string, quote: string, time: number) {
  const price = (at: number) => worth(coin, at) / worth(quote, at);
  return (price(time) / price(time - DAY) - 1).toFixed(4);
}

export const usdInTwd = (time = Date.now()) => (1 / worth('TWD', time)).toFixed(3);

import { SOLANA_DOCUMENTATION } from '@/services/settings';
import { SMART_CONTRACT_ERC20 } from './currencies';

type Waiting = { blocks: number; minutes: number };

const ethereum: Waiting = { blocks: 64, minutes: 20 };

/** How long a deposit takes, by wallet code. */
export const BLOCKS_WAITING: Record<string, Waiting> = {
  ...Object.fromEntries(Object.keys(SMART_CONTRACT_ERC20).map((code) => [code, ethereum])),
  eth: ethereum,
  matic: ethereum,
  btc: { blocks: 3, minutes: 30 },
  ltc: { blocks: 3, minutes: 10 },
  doge: { blocks: 50, minutes: 50 },
  dot: { blocks: 1, minutes: 2 },
  fil: { blocks: 120, minutes: 60 },
  ada: { blocks: 30, minutes: 20 },
  xtz: { blocks: 10, minutes: 10 },
  bnb: { blocks: 15, minutes: 2 },
  arb: { blocks: 120, minutes: 5 },
};

const INCOMPATIBLE = [
  'ada',
  'usdt',
  'polygonusdt',
  'bscusdt',
  'usdc',
  'polygonusdc',
  'splusdc',
  'arbusdc',
  'btc',
  'ltc',
  'sol',
  'xlm',
  'gmt',
  'bsceth',
  'arbeth',
  'bscbtc',
  'etc',
  'algo',
  'eth',
];

/** Text keys of further warnings, by wallet code. */
export const OTHER_WARNINGS: Record<string, string[]> = {
  ...Object.fromEntries(INCOMPATIBLE.map((code) => [code, [`asset:incompatible_deposit_${code}`]])),
  trc20usdt: ['asset:incompatible_deposit_trc20usdt_start'],
  polygonmatic: ['asset:incompatible_deposit_polygon'],
};

export const NFT_PROTOCOL_WARNINGS: Record<string, string[]> = {
  eth: ['asset:nft_protocol_warnings.eth'],
  polygon: ['asset:nft_protocol_warnings.polygon'],
};

export const SOL_DOC = `${SOLANA_DOCUMENTATION}/developing/programming-model/accounts#calculation-of-rent`;

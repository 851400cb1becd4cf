/** The networks that a currency travels on. */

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

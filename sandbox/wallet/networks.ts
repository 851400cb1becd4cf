import { createHash } from 'node:crypto';
import { kept, type Account, type Brokerage } from '../brokerage.ts';
import { worth } from '../market/prices.ts';
import { Decimal } from '../money.ts';

const HEX = '0123456789abcdef';
const BECH32 = 'qpzry9x8gf2tvdw0s3jn54khce6mua7l';
const BASE58 = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

/** What a chain's addresses look like, and what sending there costs in USD. */
interface Chain {
  start: string;
  signs: string;
  length: number;
  fee: number;
}

const ethereum: Chain = { start: '0x', signs: HEX, length: 40, fee: 4 };
const solana: Chain = { start: '', signs: BASE58, length: 44, fee: 0.5 };

const CHAINS: Record<string, Chain> = {
  Ethereum: ethereum,
  'erc-20': ethereum,
  Polygon: { ...ethereum, fee: 0.8 },
  BSC: { ...ethereum, fee: 0.6 },
  Arbitrum: { ...ethereum, fee: 0.6 },
  Solana: solana,
  'trc-20': { start: 'T', signs: BASE58, length: 33, fee: 2 },
  Bitcoin: { start: 'bc1q', signs: BECH32, length: 38, fee: 12 },
  Litecoin: { start: 'ltc1q', signs: BECH32, length: 38, fee: 0.2 },
  Dogecoin: { start: 'D', signs: BASE58, length: 33, fee: 1.2 },
  Cardano: { start: 'addr1q', signs: BECH32, length: 97, fee: 0.8 },
  Polkadot: { start: '1', signs: BASE58, length: 46, fee: 0.7 },
  Stellar: { start: 'G', signs: BASE32, length: 55, fee: 0.01 },
  Filecoin: { start: 'f1', signs: BASE32.toLowerCase(), length: 39, fee: 0.4 },
  Tezos: { start: 'tz1', signs: BASE58, length: 33, fee: 0.3 },
  Algorand: { start: '', signs: BASE32, length: 58, fee: 0.1 },
  'Ethereum Classic': { ...ethereum, fee: 0.3 },
};

export interface Network {
  /** The lower-case code of the coin on the network. */
  id: string;
  coin: string;
  chain: string;
  /** As people call it. */
  protocol: string;
}

/** The chains of coins that aren't tokens on Ethereum; the first one has the coin's own code. */
const TRAVELS: Record<string, [chain: string, code?: string][]> = {
  BTC: [['Bitcoin'], ['BSC', 'bscbtc']],
  ETH: [['Ethereum'], ['BSC', 'bsceth'], ['Arbitrum', 'arbeth']],
  USDT: [['erc-20'], ['trc-20', 'trc20usdt'], ['Polygon', 'polygonusdt'], ['BSC', 'bscusdt']],
  USDC: [['erc-20'], ['Polygon', 'polygonusdc'], ['Solana', 'splusdc'], ['Arbitrum', 'arbusdc']],
  MATIC: [['Ethereum'], ['Polygon', 'polygonmatic']],
  LTC: [['Litecoin']],
  DOGE: [['Dogecoin']],
  ADA: [['Cardano']],
  DOT: [['Polkadot']],
  XLM: [['Stellar']],
  FIL: [['Filecoin']],
  XTZ: [['Tezos']],
  ALGO: [['Algorand']],
  SOL: [['Solana']],
  GMT: [['Solana']],
  BNB: [['BSC']],
  ARB: [['Arbitrum']],
  ETC: [['Ethereum Classic']],
};

const PROTOCOLS: Record<string, string> = {
  Ethereum: 'ERC20',
  'erc-20': 'ERC20',
  'trc-20': 'TRC20',
  Bitcoin: 'BTC',
};

export const networksOf = (coin: string): Network[] =>
  (TRAVELS[coin] ?? [['Ethereum']]).map(([chain, id = coin.toLowerCase()]) => ({
    id,
    coin,
    chain,
    protocol: PROTOCOLS[chain] ?? chain,
  }));

const chainOf = ({ chain }: Network) => CHAINS[chain]!;

/** What sending costs, in the coin: a round figure that doesn't change with the price. */
export const feeOf = (network: Network) =>
  new Decimal(chainOf(network).fee / worth(network.coin, 0)).sd(1).toFixed();

export function isAddress(network: Network, text: string) {
  const { start, signs, length } = chainOf(network);
  const [address = ''] = text.split(' memo:');
  const rest = address.slice(start.length);
  const isWritten =
    address.startsWith(start) &&
    Array.from(rest).every((sign) => signs.includes(sign.toLowerCase()) || signs.includes(sign));
  return isWritten && rest.length === length;
}

/** An address that belongs to nobody, and is always the same for the same owner. */
export function addressOn(network: Network, owner: string) {
  const { start, signs, length } = chainOf(network);
  // All chains that work like Ethereum share the address.
  const seed = start === '0x' ? owner : `${owner} ${network.id}`;
  const bytes = [0, 1, 2, 3].flatMap((part) => [
    ...createHash('sha256').update(`${seed} ${part}`).digest(),
  ]);
  const address =
    start +
    bytes
      .slice(0, length)
      .map((byte) => signs[byte % signs.length])
      .join('');
  return network.coin === 'XLM' ? `${address} memo:${100_000 + bytes[0]! * 997}` : address;
}

export const depositAddress = ({ email }: Account, network: Network, age = 0) =>
  addressOn(network, `${email} ${age}`);

/** The networks on which nothing moves at the moment. */
const suspendedOf = kept<Brokerage, Set<string>>(() => new Set(['polygonusdt', 'gmt']));

export const isSuspended = (brokerage: Brokerage, id: string) => suspendedOf(brokerage).has(id);

/** Stops a network, or lets it go on. */
export function switchNetwork(id: string, brokerage: Brokerage) {
  const suspended = suspendedOf(brokerage);
  if (!suspended.delete(id)) suspended.add(id);
}

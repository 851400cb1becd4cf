import type { Size } from '../theme/sizes';
import { CryptoIcon } from './CryptoIcon';

// A chain is known by the mark of its own coin.
const COINS = new Map([
  ['eth', 'eth'],
  ['polygon', 'matic'],
]);

/** The mark of an NFT chain, by its protocol key. */
export function ProtocolIcon({ name, size }: { name: string; size?: Size }) {
  const coin = COINS.get(name);
  return coin && <CryptoIcon name={coin} size={size} />;
}

import { StyleSheet, View } from 'react-native';
import { palette } from '../theme/palette';
import type { Size } from '../theme/sizes';
import { Drawing } from './Drawing';
import { onDemand, useSource } from './onDemand';

const SIDES: Record<Size, number> = { XS: 24, S: 32, M: 36, L: 40, XL: 44 };

export const COIN_CODES =
  `btc dai eth ltc link comp paxg twd usd usdt usdc yfi qox grt doge ada dot matic uni xlm fil aave axs slp sol gala
  mana alice sand looks ape xtz gmt bnb etc ens algo chz ldo arb`.split(/\s+/);

const source = onDemand(async () => (await import('./coins')).coins);

const styles = StyleSheet.create({ pending: { backgroundColor: palette.separatorColor } });

/** The mark of a currency, by its lower-case code. A neutral disc stands for it until the marks have loaded. */
export function CryptoIcon({ name, size = 'M' }: { name: string; size?: Size }) {
  const coins = useSource(source);
  const side = SIDES[size];
  if (!COIN_CODES.includes(name)) return null;
  const art = coins?.[name];
  if (art) return <Drawing art={art} width={side} height={side} />;
  return <View style={[styles.pending, { width: side, height: side, borderRadius: side / 2 }]} />;
}

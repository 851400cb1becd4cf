import { BigNumber, readNumber } from 'kestrova-native-ui';
import { processColor } from 'react-native';
import type { TextKey } from '@/texts/texts';
import { isFull } from '../rules';
import type { Product } from './operations';

type Funding = Pick<Product, 'totalFunding' | 'maxTotalFunding'>;

/** What the button to subscribe says. */
export function subscribeTitle(product: Funding & Pick<Product, 'status'>): TextKey {
  if (product.status === 'published') return 'yield:published';
  if (product.status === 'running') return 'yield:ended';
  return isFull(product) ? 'yield:full' : 'yield:subscribe';
}

/** How much of a product is taken, in percent with two decimals; unknown without a cap to measure it by. */
export function takenShare({ totalFunding, maxTotalFunding }: Funding) {
  const cap = readNumber(maxTotalFunding);
  const share = readNumber(totalFunding)
    ?.div(cap ?? NaN)
    .times(100);
  return share?.isFinite() ? share.toFixed(2, BigNumber.ROUND_HALF_UP) : undefined;
}

type Look = { color: string; backgroundColor: string };

/** The stage of a product at a glance. */
export const STATUS_LOOK: Record<string, Look> = {
  published: { color: '#f58f16', backgroundColor: 'rgba(245, 143, 22, 0.1)' },
  preparing: { color: '#43b147', backgroundColor: 'rgba(113, 221, 117, 0.2)' },
  running: { color: '#00b976', backgroundColor: 'rgba(0, 185, 118, 0.1)' },
};

export const OTHER_STATUS: Look = { color: '#f5a623', backgroundColor: 'rgba(246, 187, 0, 0.2)' };

/** Half as light, in the same hue; nothing for a colour that can't be read. */
export function darkened(color: string) {
  const code = processColor(color);
  if (typeof code !== 'number') return undefined;
  const channels = [16, 8, 0].map((shift) => ((code >> shift) & 255) / 255);
  const lightness = (Math.max(...channels) + Math.min(...channels)) / 2;
  // How far the channels may lie apart depends on the lightness.
  const room = 1 - Math.abs(2 * lightness - 1);
  const factor = room ? lightness / room : 0;
  const darker = channels.map((channel) =>
    Math.round(255 * (lightness / 2 + (channel - lightness) * factor)),
  );
  return `rgb(${darker.join(', ')})`;
}

/** What the ribbon of a product shows, and its darker colour; nothing where a part of it is missing. */
export function ribbonOf(tag: Product['tag']) {
  const { text, icon, color } = tag ?? {};
  const dark = color && darkened(color);
  return text && icon && dark ? { text, icon, color, dark } : undefined;
}

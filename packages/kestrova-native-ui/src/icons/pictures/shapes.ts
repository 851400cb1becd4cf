import type { Artwork, Outline } from '../artwork';

export { circle } from '../artwork';

export const picture = (width: number, height: number, ...outlines: Outline[]): Artwork => ({
  view: [width, height],
  outlines,
});

export const ink = (fill: string, d: string, opacity?: number): Outline => ({ d, fill, opacity });

export const pen = (stroke: string, strokeWidth: number, d: string): Outline => ({
  d,
  stroke,
  strokeWidth,
});

export const box = (x: number, y: number, width: number, height: number, r = 0) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** Rows of dots, for a pen of the dots' width. */
export const dots = (x: number, y: number, columns: number, rows: number, step: number) =>
  Array.from(
    { length: columns * rows },
    (_, index) => `M${x + (index % columns) * step} ${y + Math.floor(index / columns) * step}h.01`,
  ).join('');

/** Capital letters 20 high, in strokes that start at their upper left corner, with the width of each. */
const LETTERS: Record<string, [width: number, d: string]> = {
  A: [16, 'm0 20 8-20 8 20m-13-7h10'],
  E: [11, 'm11 0h-11v20h11m-11-10h9'],
  H: [14, 'v20m14-20v20m-14-10h14'],
  I: [0, 'v20'],
  K: [13, 'v20m12.5-20-12.5 12m4.5-4.5 8.5 12.5'],
  L: [10, 'v20h10'],
  N: [14, 'm0 20v-20l14 20v-20'],
  O: [20, 'm0 10a10 10 0 1 1 20 0 10 10 0 1 1-20 0'],
  Q: [20, 'm0 10a10 10 0 1 1 20 0 10 10 0 1 1-20 0m12.5 3 7 7.5'],
  R: [13, 'm0 20v-20h7a5.5 5.5 0 0 1 0 11h-7m6.5 0 6.5 9'],
  S: [
    13,
    'm12 4c-.8-2.6-3-4-5.8-4-3.4 0-5.7 2-5.7 4.9 0 6.8 12.3 3.2 12.3 10.1 0 3-2.6 5-6.3 5-3.2 0-5.7-1.6-6.5-4.5',
  ],
  T: [14, 'h14m-7 0v20'],
  V: [16, 'l8 20 8-20'],
  X: [14, 'l14 20m0-20-14 20'],
};

/** A word in capitals from its upper left corner; a blank is as wide as a letter. */
export function word(text: string, x: number, y: number, spacing = 6) {
  let left = x;
  return text
    .split('')
    .map((letter) => {
      const [width, d] = LETTERS[letter] ?? [8, ''];
      const placed = `M${left} ${y}${d}`;
      left += width + spacing;
      return placed;
    })
    .join('');
}

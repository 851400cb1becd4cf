/** The width and height of a box. */
export type Sides = readonly [width: number, height: number];

/** One outline. 'currentColor' stands for the caller's colour. */
export type Outline = {
  d: string;
  fill?: string;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
};

export type Artwork = { view: Sides; outlines: Outline[] };

/** The glyphs of one hand: round strokes of one weight on a grid of 24. */
export const line = (d: string, strokeWidth = 1.5, view: Sides = [24, 24]): Artwork => ({
  view,
  outlines: [{ d, stroke: 'currentColor', strokeWidth }],
});

export const solid = (d: string, view: Sides = [24, 24]): Artwork => ({
  view,
  outlines: [{ d, fill: 'currentColor' }],
});

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

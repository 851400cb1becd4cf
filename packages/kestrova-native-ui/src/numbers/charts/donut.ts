import { circle, type Outline } from '../../icons/artwork';

export type Slice = { proportion: number; color: string };

/** Radians between two slices. */
const GAP = 0.02;

/** The slices of a ring around (center, center), clockwise from the top; those without a share are left out. */
export function donut(
  data: Slice[],
  center: number,
  [outer, inner]: readonly [outer: number, inner: number],
): Outline[] {
  const slices = data.filter(({ proportion }) => proportion > 0);
  if (slices.length === 1) {
    const d = circle(center, center, outer) + circle(center, center, inner);
    return [{ d, fill: slices[0]!.color, fillRule: 'evenodd' }];
  }

  const point = (radius: number, angle: number) =>
    `${center + radius * Math.sin(angle)} ${center - radius * Math.cos(angle)}`;
  const total = slices.reduce((sum, { proportion }) => sum + proportion, 0);
  let angle = 0;
  return slices.map(({ proportion, color }) => {
    const from = angle;
    const to = from + (proportion / total) * (2 * Math.PI - slices.length * GAP);
    angle = to + GAP;
    const isLarge = to - from > Math.PI ? 1 : 0;
    const there = `M${point(outer, from)}A${outer} ${outer} 0 ${isLarge} 1 ${point(outer, to)}`;
    const back = `L${point(inner, to)}A${inner} ${inner} 0 ${isLarge} 0 ${point(inner, from)}z`;
    return { d: there + back, fill: color };
  });
}

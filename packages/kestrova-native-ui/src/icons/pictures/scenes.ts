/*
 * Composes the two large illustrations from plain shapes, with the wheels of the first computed by
 * cog and coined. Outlines are painted in the order they are listed, so a later one covers what
 * lies beneath it.
 */
import { box, circle, ink, pen, picture } from './shapes';

/** A cogwheel around a point, with a hole of the given radius. */
function cog(x: number, y: number, radius: number, teeth: number, hole: number) {
  // The turn counts teeth clockwise from the top: with 12 teeth, turn 3 is a quarter, the point
  // straight to the right of the middle.
  const corner = (turn: number, distance: number) => {
    const angle = (turn / teeth) * 2 * Math.PI;
    return `${(x + Math.sin(angle) * distance).toFixed(1)} ${(y - Math.cos(angle) * distance).toFixed(1)}`;
  };
  // A tooth takes 0.56 of its step at the foot and 0.36 at the tip; the line on to the next tooth
  // closes the gap.
  const tooth = (_: unknown, n: number) =>
    [
      corner(n - 0.28, radius * 0.82),
      corner(n - 0.18, radius),
      corner(n + 0.18, radius),
      corner(n + 0.28, radius * 0.82),
    ].join('L');
  // Rim and hole run the same way round, so without evenodd the hole would be filled.
  return {
    d: `M${Array.from({ length: teeth }, tooth).join('L')}z${circle(x, y, hole)}`,
    fillRule: 'evenodd' as const,
  };
}

/**
 * The coin, at 0.48 of the radius, sits free in the hole of 0.62. The emblem has to begin with a
 * relative move, as it is placed from the middle, and it does not grow with the radius.
 */
const coined = (
  x: number,
  y: number,
  radius: number,
  teeth: number,
  [wheel, coin]: [string, string],
  emblem: string,
) => [
  { ...cog(x, y, radius, teeth, radius * 0.62), fill: wheel },
  ink(coin, circle(x, y, radius * 0.48)),
  pen('#fff', radius / 14, `M${x} ${y}${emblem}`),
];

const maintenance = picture(
  316,
  214,
  ...coined(
    140,
    112,
    74,
    12,
    ['#F7B733', '#F7931A'],
    'm-9-16v32m-4-32h16a8 8 0 0 1 0 16h-12m12 0a8 8 0 0 1 0 16h-16m5-32v-5m8 5v-5m-8 37v5m8-5v5',
  ),
  { ...cog(232, 64, 40, 10, 16), fill: '#F47C6B' },
  { ...cog(222, 122, 18, 8, 7), fill: '#C9CED6' },
  ...coined(42, 62, 36, 10, ['#5AA7F0', '#2F7FD6'], 'm0-10 7 10-7 10-7-10z'),
  ...coined(48, 158, 40, 10, ['#4CC9A0', '#1FA67A'], 'm-8-8h16m-8 0v17'),
  ...coined(258, 160, 44, 10, ['#7F86F2', '#5A61D6'], 'm-9 6 6-7 5 4 8-10'),
);

/**
 * The phone runs past the bottom edge: 40 + 170 = 210 in a view of 192. The path of the green line
 * is repeated for the tint below it, so the two have to change together.
 */
const welcome = picture(
  375,
  192,
  ink('#EE5457', 'M0 0h375v192H0z'),
  ink('#fff', circle(318, 30, 92), 0.08),
  ink('#fff', circle(40, 170, 70), 0.08),
  pen('#F3787B', 20, 'M40 158v44M72 140v62M104 148v54M268 128v74M300 110v92M332 90v112'),
  pen('#FDC5C7', 3, 'M18 128l44-22 34 12 34-26M246 96l36-14 26 10 44-40M338 51h14v14'),
  ink('#293444', box(142, 40, 92, 170, 13)),
  ink('#fff', box(148, 47, 80, 160, 8)),
  ink('#EE5457', box(156, 58, 36, 6, 3)),
  ink('#CECECE', box(156, 70, 56, 4, 2)),
  pen('#05bb85', 3, 'M157 118l14-14 12 8 16-20 20-8'),
  ink('#05bb85', 'M157 118l14-14 12 8 16-20 20-8v46h-62z', 0.15),
  ink('#F4F5F9', `${box(156, 140, 64, 18, 4)}${box(156, 164, 64, 18, 4)}`),
  ink('#F7931A', circle(167, 149, 5)),
  ink('#627EEA', circle(167, 173, 5)),
  pen('#CECECE', 3, 'M178 149h16M178 173h12'),
  pen('#05bb85', 3, 'M204 149h10M204 173h10'),
  ink('#F7B733', circle(112, 66, 21)),
  pen('#fff', 3.5, 'M106 56v20M118 56l-12 11M110.5 63.5l8 12.5'),
  ink('#fff', circle(262, 54, 15)),
  pen('#EE5457', 2.6, 'M262 44l6.5 10-6.5 10-6.5-10z'),
);

export const scenes = { maintenance, welcome };

import type { Artwork, Outline } from 'kestrova-native-ui';

const VIOLET = '#73739F';
const GREEN = '#00B976';

/** The tick of both badges, in a box of 16 by 16. */
const TICK = 'M12 5.75 11.027 5 7.187 9.352 4.789 7.554 4 8.474 7.369 11z';

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

const ground = { d: circle(20, 20, 20), fill: 'currentColor' };

/** Somebody with a hand raised in greeting. */
const person: Outline[] = [
  {
    d: 'M9.2 36.8C10 28.4 14 24.4 20 24.4S30 28.4 30.8 36.8A20 20 0 0 1 9.2 36.8z',
    fill: '#665393',
  },
  {
    d: 'M15.4 38.8C15.8 33.4 17.4 30.4 20 30.4S24.2 33.4 24.6 38.8A20 20 0 0 1 15.4 38.8z',
    fill: VIOLET,
  },
  { d: 'M29.4 30.8C32.4 29.6 33.8 27 33.6 23.4', stroke: VIOLET, strokeWidth: 3.4 },
  { d: circle(33.6, 20.6, 2.1), fill: '#F4CFCE' },
  { d: circle(19.626, 13.939, 8.374), fill: VIOLET },
  { d: circle(19.626, 13.939, 6.217), fill: '#F4CFCE' },
  { d: 'M15.2 18.3A6.217 6.217 0 0 0 24 18.3C21.4 19.5 17.8 19.5 15.2 18.3z', fill: '#E99797' },
];

export const avatar: Artwork = { view: [40, 40], outlines: [ground, ...person] };

export const approvedAvatar: Artwork = {
  view: [40, 40],
  outlines: [
    ground,
    ...person,
    { d: circle(8, 32, 8), fill: GREEN },
    { d: 'M12 29.75 11.027 29 7.187 33.352 4.789 31.554 4 32.474 7.369 35z', fill: '#fff' },
  ],
};

/** Nobody in particular. */
export const guest: Artwork = {
  view: [40, 40],
  outlines: [
    { d: circle(20, 20, 20), fill: '#E1E3EE' },
    { d: circle(20, 15.5, 6.5), fill: '#fff' },
    { d: 'M7.6 35.7C8.6 29 13.4 25 20 25S31.4 29 32.4 35.7A20 20 0 0 1 7.6 35.7z', fill: '#fff' },
  ],
};

export const approved: Artwork = {
  view: [16, 16],
  outlines: [
    { d: circle(8, 8, 8), fill: 'currentColor' },
    { d: TICK, fill: '#fff' },
  ],
};

import type { Artwork } from 'kestrova-native-ui';
import { isometric, type Shades } from '../../parts/isometric';

const TEAL: Shades = ['#c6fff5', '#27debf', '#1bb49a'];
const SLATE: Shades = ['#5b6b7a', '#3c4a58', '#2c3844'];
const GREY: Shades = ['#f5f5f5', '#ebebeb', '#e0e0e0'];
const COIN = ['#5ff0d8', '#14a58d'];

const { box, pile, coin, face } = isometric(62, 46);

const cloud = (x: number, y: number) =>
  `M${x} ${y}a4 4 0 0 1 1-8 6 6 0 0 1 11-1 4.500 4.500 0 0 1 3 9z`;

/** Columns that grow under a rising arrow, among coins and plants. */
export const WELCOME: Artwork = {
  view: [127, 120],
  outlines: [
    { d: 'M2 84a61.500 33 0 1 0 123 0a61.500 33 0 1 0-123 0z', fill: '#ebebeb' },
    { d: cloud(4, 24) + cloud(98, 16), fill: '#fff' },
    {
      d: 'M27 37c-3-4-12-3-12 2 0 6 13 3 13 10 0 6-11 7-14 2M21 30v28',
      stroke: '#1bb49a',
      strokeWidth: 4,
    },
    ...box([-8, 12, 0], [66, 46, 4], GREY),
    ...box([-2, 18, 4], [10, 10, 18], TEAL),
    ...box([14, 18, 4], [10, 10, 28], SLATE),
    ...box([30, 18, 4], [10, 10, 40], TEAL),
    ...box([46, 18, 4], [10, 10, 54], TEAL),
    { d: 'M32 42 48 30l12 8L92 12', stroke: '#f27d7f', strokeWidth: 3.5 },
    { d: 'M82 11.500 93.500 10.500 92 22', stroke: '#f27d7f', strokeWidth: 3.5 },
    face('#bdf7ec', [-4, 38, 4], [18, 38, 4], [18, 50, 4], [-4, 50, 4]),
    face('#27debf', [4, 41, 4], [10, 41, 4], [10, 47, 4], [4, 47, 4]),
    ...pile([30, 44, 4], 6, 3, COIN),
    ...pile([46, 42, 4], 6, 6, COIN),
    ...coin([46, 42, 28], 6, 3, ['#fff', '#14a58d']),
    { d: 'M12 92c-6-5-7-11-4-17 5 3 7 9 5 15 3-7 8-9 12-8 0 6-5 11-12 12z', fill: '#1bb49a' },
    { d: 'M113 88c5-4 6-9 4-14-4 2-6 7-4 12-2-5-7-7-10-6 0 5 4 9 10 9z', fill: '#27debf' },
  ],
};

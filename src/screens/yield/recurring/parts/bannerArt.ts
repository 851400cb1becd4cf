import type { Artwork } from 'kestrova-native-ui';
import { isometric, type Shades } from '../../parts/isometric';

const PAGE: Shades = ['#fff', '#cfe4fb', '#b5d4f5'];
const HEAD: Shades = ['#ee5457', '#d6484b', '#c03e41'];
const COIN = ['#ffd666', '#f5a623'];

const { box, face, pile } = isometric(68, 26);

const CELL = 12;

/** The days of the calendar, with a growing pile of coins on one of each week. */
const days = Array.from({ length: 4 }, (_, week) =>
  Array.from({ length: 5 }, (_day, day) => {
    const [x, y] = [4 + day * (CELL + 2), 20 + week * (CELL + 2)];
    return face(
      day === 3 ? '#ffe9b8' : '#e3effc',
      [x, y, 6],
      [x + CELL, y, 6],
      [x + CELL, y + CELL, 6],
      [x, y + CELL, 6],
    );
  }),
).flat();

const savings = [2, 4, 7, 10].flatMap((coins, week) =>
  pile([4 + 3 * (CELL + 2) + CELL / 2, 20 + week * (CELL + 2) + CELL / 2, 6], 4.4, coins, COIN),
);

/** A calendar on which something is put by every week. */
export const BANNER: Artwork = {
  view: [137, 129],
  outlines: [
    { d: 'M8 88a60 34 0 1 0 120 0a60 34 0 1 0-120 0z', fill: '#1f7fd6', opacity: 0.35 },
    ...box([0, 0, 0], [76, 78, 6], PAGE),
    ...box([0, 0, 6], [76, 14, 2], HEAD),
    ...[14, 38, 62].flatMap((x) => box([x, 5, 8], [3, 3, 7], PAGE)),
    ...days,
    ...savings,
  ],
};

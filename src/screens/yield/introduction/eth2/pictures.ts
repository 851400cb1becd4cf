import type { Artwork, Outline } from 'kestrova-native-ui';
import { ether, isometric, type Shades } from '../../parts/isometric';

const RED = '#F04F23';
const SALMON = '#F79874';
const SLATE = '#2A3444';

const BLOCK: Shades = [SALMON, RED, '#C93D16'];
const METAL: Shades = ['#5A6880', '#3B485C', '#1D2534'];
const PLATE: Shades = ['#F3F5FA', '#D5DBE7', '#BEC7D8'];
const ETHER = [RED, SALMON];

/** The mark of Ethereum above the blocks of its chain. */
function banner(): Artwork {
  const { box, coin, place } = isometric(86, 74);
  const link = (x: number, y: number): Outline => ({
    d: `M${place([40, 40, 10]).join(' ')}L${place([x, y, 10]).join(' ')}`,
    stroke: SALMON,
    strokeWidth: 2.5,
  });
  return {
    view: [171, 180],
    outlines: [
      ...box([-8, -8, 0], [96, 96, 7], METAL),
      ...box([0, 0, 7], [80, 80, 3], PLATE),
      link(68, 12),
      link(12, 68),
      link(68, 68),
      ...box([60, 4, 10], [16, 16, 22], BLOCK),
      ...box([4, 60, 10], [16, 16, 18], BLOCK),
      ...coin([40, 40, 10], 20, 6, ['#FCE0D7', SALMON]),
      ...ether(86, 52, 46, ETHER),
      ...box([60, 60, 10], [16, 16, 12], BLOCK),
    ],
  };
}

/** Machines that race each other, at the cost of much power, for the next block. */
function work(): Artwork {
  const { box, face } = isometric(80, 52);
  const machine = (x: number, lights: string) => [
    ...box([x, 0, 4], [20, 34, 44], METAL),
    ...[14, 26, 38].map((z) =>
      face(lights, [x + 4, 34, z], [x + 16, 34, z], [x + 16, 34, z + 4], [x + 4, 34, z + 4]),
    ),
  ];
  return {
    view: [222, 135],
    outlines: [
      ...box([-8, -6, 0], [116, 60, 4], PLATE),
      ...machine(0, SALMON),
      ...machine(28, SALMON),
      ...machine(56, '#7DE0B0'),
      ...box([84, 16, 4], [16, 16, 16], BLOCK),
      { d: 'M196 36l-14 24h10l-5 20 17-27h-10l7-17z', fill: '#F5B62B' },
      { d: 'M26 30l-9 15h6l-3 13 11-17h-6l5-11z', fill: '#F5B62B', opacity: 0.7 },
    ],
  };
}

/** Stakes that vouch for the chain together. */
function stake(): Artwork {
  const { coin, place } = isometric(111, 14);
  const hub = [70, 70] as const;
  const stakes = [[1, 83], [83, 1], hub, [64, 132], [132, 64]] as const;
  return {
    view: [222, 135],
    outlines: [
      {
        d: stakes
          .map(([x, y]) => `M${place([...hub, 0]).join(' ')}L${place([x, y, 0]).join(' ')}`)
          .join(''),
        stroke: '#9DB0F2',
        strokeWidth: 3,
      },
      ...stakes.flatMap(([x, y]) => {
        const [left, top] = place([x, y, 0]);
        const size = x === y ? 17 : 12;
        return [
          ...coin([x, y, 0], size, 6, ['#DDE4FC', '#9DB0F2']),
          ...ether(left, top - 6 - size * 1.1, size * 1.3, ['#324AAF', '#637DEA']),
        ];
      }),
    ],
  };
}

export const BANNER = banner();
export const PROOF_OF_WORK = work();
export const PROOF_OF_STAKE = stake();

const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const etherCoin = (x: number, y: number, r: number): Outline[] => [
  { d: disc(x, y, r), fill: '#FCE0D7' },
  { d: disc(x, y, r), stroke: RED, strokeWidth: 3 },
  ...ether(x, y, r * 0.66, ETHER),
];

/** A coin that drops into a wallet. */
export const WALLET: Artwork = {
  view: [160, 160],
  outlines: [
    ...etherCoin(80, 40, 24),
    { d: 'M48 22v18M112 22v18M40 32v8M120 32v8', stroke: SALMON, strokeWidth: 3 },
    { d: 'M38 66h84a12 12 0 0 1 12 12v6H26v-6a12 12 0 0 1 12-12z', fill: '#5A6880' },
    { d: 'M56 74h48', stroke: '#1D2534', strokeWidth: 5 },
    { d: 'M26 82h108v52a12 12 0 0 1-12 12H38a12 12 0 0 1-12-12z', fill: SLATE },
    { d: 'M110 102h24v24h-24a12 12 0 0 1 0-24z', fill: RED },
    { d: disc(111, 114, 4), fill: '#fff' },
  ],
};

/** A finger on a screen. */
export const TAP: Artwork = {
  view: [160, 160],
  outlines: [
    {
      d: 'M40 14h64a10 10 0 0 1 10 10v108a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10V24a10 10 0 0 1 10-10z',
      fill: SLATE,
    },
    { d: 'M38 28h68v92H38z', fill: '#fff' },
    ...ether(72, 54, 16, ETHER),
    { d: 'M50 92h44a6 6 0 0 1 0 14H50a6 6 0 0 1 0-14z', fill: RED },
    { d: disc(88, 98, 15), stroke: SALMON, strokeWidth: 3 },
    {
      d: 'M84 98a5.500 5.500 0 0 1 11 0v20l22 5a10 10 0 0 1 8 11l-3 18H92l-16-22a6 6 0 0 1 8-8z',
      fill: SALMON,
    },
    { d: 'M95 118v10M106 121v9', stroke: RED, strokeWidth: 2.5 },
    { d: 'M90 147h34a3 3 0 0 1 3 3v7H87v-7a3 3 0 0 1 3-3z', fill: '#5A6880' },
  ],
};

/** A month, machinery and a coin that comes and goes. */
export const LIQUID: Artwork = {
  view: [160, 160],
  outlines: [
    {
      d: 'M22 30h56a6 6 0 0 1 6 6v50a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6V36a6 6 0 0 1 6-6z',
      fill: SLATE,
    },
    { d: 'M22 46h56v38a2 2 0 0 1-2 2H24a2 2 0 0 1-2-2z', fill: '#fff' },
    { d: 'M34 22v14M66 22v14', stroke: SALMON, strokeWidth: 5 },
    { d: 'M30 56h8M46 56h8M62 56h8M30 70h8M46 70h8', stroke: SALMON, strokeWidth: 5 },
    {
      d: [0, 45, 90, 135]
        .map((angle) => {
          const [dx, dy] = [Math.cos, Math.sin].map((turn) => 23 * turn((angle * Math.PI) / 180));
          return `M${(118 - dx!).toFixed(1)} ${(52 - dy!).toFixed(1)}L${(118 + dx!).toFixed(1)} ${(52 + dy!).toFixed(1)}`;
        })
        .join(''),
      stroke: '#5A6880',
      strokeWidth: 9,
    },
    { d: disc(118, 52, 17), fill: '#5A6880' },
    { d: disc(118, 52, 7), fill: '#fff' },
    ...etherCoin(82, 102, 30),
    { d: 'M26 138v-26M16 122l10-11 10 11', stroke: RED, strokeWidth: 6 },
    { d: 'M138 104v26M128 120l10 11 10-11', stroke: SALMON, strokeWidth: 6 },
  ],
};

export const IDEA: Artwork = {
  view: [32, 32],
  outlines: [
    {
      d: 'M16 7a8 8 0 0 1 4.500 14.600V24h-9v-2.400A8 8 0 0 1 16 7zM13 28h6M16 1v2.500M5 5.500l1.800 1.800M27 5.500l-1.800 1.800M1.500 15H4M28 15h2.500',
      stroke: '#324AAF',
      strokeWidth: 2,
    },
  ],
};

export const ETHER_DISC: Artwork = {
  view: [48, 48],
  outlines: [{ d: disc(24, 24, 24), fill: '#fff' }, ...ether(24, 24, 16, ['#324AAF', '#637DEA'])],
};

export const STAKED_COLOR = '#B9C8FA';
export const YIELD_COLOR = RED;

/**
 * How staking and its yield hang together: the more is staked, the less each stake earns. A shape without figures, since
 * nobody can promise any.
 */
export function yieldChart(width: number, height: number): Artwork {
  const [left, right, top, bottom] = [12, width - 12, 12, height - 12];
  const steps = Array.from({ length: 101 }, (_, index) => index / 100);
  const curve = (share: (step: number) => number) =>
    steps
      .map((step) => {
        const x = left + step * (right - left);
        return `${x.toFixed(1)} ${(bottom - share(step) * (bottom - top)).toFixed(1)}`;
      })
      .join('L');
  const lines = [0.25, 0.5, 0.75].map(
    (share) => `M${left} ${top + share * (bottom - top)}H${right}`,
  );
  return {
    view: [width, height],
    outlines: [
      {
        d: `M${left} ${bottom}L${curve((step) => 0.08 + 0.8 * step ** 1.4)}V${bottom}z`,
        fill: STAKED_COLOR,
      },
      { d: lines.join(''), stroke: '#DDE2EC', strokeWidth: 1 },
      {
        d: `M${curve((step) => 0.92 / Math.sqrt(1 + 6 * step))}`,
        stroke: YIELD_COLOR,
        strokeWidth: 4,
      },
      { d: `M${left} ${top}V${bottom}H${right}`, stroke: '#8C97A8', strokeWidth: 2 },
    ],
  };
}

import { Drawing, type Outline } from 'kestrova-native-ui';

type Size = { width?: number; height?: number };

/** A component that draws its outlines, in their own size unless it is given another. */
const drawing = (ownWidth: number, ownHeight: number, ...outlines: Outline[]) =>
  function Picture({ width = ownWidth, height = ownHeight }: Size) {
    return (
      <Drawing art={{ view: [ownWidth, ownHeight], outlines }} width={width} height={height} />
    );
  };

const box = (x: number, y: number, width: number, height: number, r = 2) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

const [PAPER, INK, SKIN, BLUSH, RED, BLUE] = [
  '#E6E9EF',
  '#A3AAB7',
  '#F4CFCE',
  '#E99797',
  '#EE5457',
  '#5B8DD6',
];

/** A photo for an ID, its upper left corner at the place. */
const portrait = (x: number, y: number): Outline[] => [
  { d: box(x, y, 38, 48, 3), fill: 'white' },
  { d: `M${x + 5} ${y + 48}c0 -12 5 -17 14 -17s14 5 14 17z`, fill: INK },
  { d: box(x + 15, y + 25, 8, 10, 3), fill: BLUSH },
  { d: disc(x + 19, y + 18, 10), fill: INK },
  { d: disc(x + 19, y + 20, 8), fill: SKIN },
];

/** Lines of text, by their lengths. */
const lines = (x: number, y: number, ...lengths: number[]): Outline[] =>
  lengths.map((length, index) => ({ d: box(x, y + index * 11, length, 5), fill: INK }));

const card = { d: box(0, 0, 158, 112, 8), fill: PAPER };

export const SvgHealthID = drawing(
  158,
  112,
  card,
  { d: box(12, 12, 16, 16, 8), fill: BLUE },
  { d: 'M20 16v8M16 20h8', stroke: 'white', strokeWidth: 2.5 },
  { d: box(34, 17, 66, 6), fill: BLUE },
  ...portrait(12, 46),
  ...lines(62, 50, 58, 76, 44),
  { d: box(120, 84, 26, 16, 3), fill: 'white' },
  { d: 'M129 84v16M137 84v16M120 92h26', stroke: PAPER, strokeWidth: 1.5 },
);

export const SvgDriverLicense = drawing(
  158,
  112,
  card,
  { d: box(12, 14, 74, 7), fill: RED },
  { d: disc(138, 19, 8), fill: SKIN },
  ...lines(12, 42, 62, 78, 50, 70),
  { d: box(12, 92, 84, 6), fill: 'white' },
  ...portrait(108, 46),
);

export const SvgPassport = drawing(
  188,
  128,
  { d: box(0, 0, 188, 128, 8), fill: '#8794AD' },
  { d: box(6, 6, 86, 116, 4), fill: '#F2F4F7' },
  { d: box(96, 6, 86, 116, 4), fill: PAPER },
  { d: disc(49, 48, 22), stroke: INK, strokeWidth: 2 },
  { d: disc(49, 48, 8), fill: RED },
  { d: 'M27 48h44M49 26c-14 14 -14 30 0 44M49 26c14 14 14 30 0 44', stroke: INK, strokeWidth: 2 },
  ...lines(25, 86, 48, 34),
  ...portrait(104, 16),
  ...lines(148, 20, 26, 20, 26, 16),
  { d: box(104, 76, 50, 5), fill: BLUE },
  { d: box(104, 98, 70, 4), fill: INK },
  { d: box(104, 107, 70, 4), fill: INK },
);

const [WARM, PINK] = ['#8F8681', '#F7CBC8'];

const stroke = (d: string): Outline => ({ d, stroke: WARM, strokeWidth: 2 });
const accent = (d: string): Outline => ({ d, fill: PINK });

export const SvgIconIdTw = drawing(
  40,
  29,
  stroke(box(1, 1, 38, 27, 4)),
  accent(box(6, 7, 11, 15, 2)),
  stroke('M22 10h12M22 15h12M22 20h7'),
);

export const SvgIconIdArc = drawing(
  40,
  29,
  stroke(box(1, 1, 38, 27, 4)),
  accent(disc(12, 14.5, 6)),
  stroke('M23 11h11M23 18h8'),
);

export const SvgIconIdDriversLicense = drawing(
  40,
  40,
  stroke(box(1, 6, 38, 28, 4)),
  accent(disc(12, 17, 5)),
  stroke('M6 28c1 -4 11 -4 12 0M23 15h11M23 21h11M23 27h6'),
);

export const SvgIconIdPassport = drawing(
  40,
  40,
  stroke(box(6, 1, 28, 38, 4)),
  accent(disc(20, 17, 8)),
  stroke('M12 17h16M20 9c-5 5 -5 11 0 16M20 9c5 5 5 11 0 16M14 32h12'),
);

export const SvgIconIdPhoneBill = drawing(
  40,
  40,
  stroke('M6 2h28v36l-4.7 -3l-4.6 3l-4.7 -3l-4.7 3l-4.6 -3l-4.7 3z'),
  accent(box(12, 8, 9, 13, 2)),
  stroke('M26 10h3M26 16h3M12 27h17'),
);

export const SvgIconCamera = drawing(
  40,
  29,
  stroke(
    'M5 5h9l2 -4h12l2 4h5a4 4 0 0 1 4 4v15a4 4 0 0 1 -4 4h-30a4 4 0 0 1 -4 -4v-15a4 4 0 0 1 4 -4z',
  ),
  accent(disc(22, 16, 7)),
  stroke(disc(22, 16, 7)),
  stroke('M6 11h4'),
);

export const SvgIconPhoto = drawing(
  40,
  29,
  stroke(box(1, 1, 38, 27, 4)),
  accent('M5 24l9 -12l7 9l4 -5l9 8z'),
  stroke(disc(30, 9, 3)),
);

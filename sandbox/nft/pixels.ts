/*
 * Draws the pictures of the numbered series as PNG data URLs, without any image files. A shape is
 * a grid of 16 by 16 signs, and each sign stands for a colour. The number picks the ground and the
 * plumage, and traitsOf and drawPixels pick in the same way, so the traits told of an NFT fit its
 * picture.
 */
import { crc32, deflateSync } from 'node:zlib';

/**
 * Each row needs exactly 16 signs and there must be 16 rows, since the size in the header is
 * fixed. Each sign must be a key of the colours in drawPixels.
 */
const HERON = `
................
.....ccc........
....ccccc.......
...weccccb......
kkkwwwwbbbb.....
...wwwwbbbbb....
....wwwbbbbbb...
....wwwwbbbbbb..
.....wwwwbbbbb..
.....wwwwwbbbbb.
......wwwwwbb.bb
.......wwww.....
........l.l.....
........l.l.....
.......ll.ll....
................`;

const LANTERN = `
.......k........
......kkkk......
.....bbbbbb.....
....bbcbbcbb....
...bbbcbbcbbb...
...bbbcbbcbbb...
...bbbcbbcbbb...
...bbbcbbcbbb...
....bbcbbcbb....
.....bbbbbb.....
......kkkk......
.......ee.......
.......ee.......
.......ee.......
................
................`;

const SHAPES = { heron: HERON, lantern: LANTERN };

type Shape = keyof typeof SHAPES;

const GROUNDS = { Night: '#1f2a4d', Dusk: '#e9a6a6', Lagoon: '#2f7f86', Sand: '#e8d3a2' };
const PLUMAGES = {
  Slate: '#6f83a8',
  Rust: '#b8563b',
  Moss: '#5f8a4c',
  Plum: '#7d4a86',
  Snow: '#dfe6ee',
};

/**
 * Takes the number modulo the count of colours, so it must be a whole number from 0 up. With 813,
 * the four grounds give index 1, Dusk, and the five plumages index 3, Plum. The pairs repeat after
 * 20 numbers.
 */
const pick = (colors: Record<string, string>, number: number) =>
  Object.entries(colors)[number % Object.keys(colors).length]!;

/** What makes one picture of a series differ from the next. */
export const traitsOf = (number: number) => {
  const [ground] = pick(GROUNDS, number);
  const [plumage] = pick(PLUMAGES, number);
  return [
    { trait: 'Background', value: ground },
    { trait: 'Colour', value: plumage },
  ];
};

/**
 * The length counts the data alone, while the checksum covers name and data. The frame holds both
 * numbers and is cut in two, to go before and after the content.
 */
const chunk = (name: string, data: Buffer) => {
  const content = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
};

const SIDE = 16;
/** So large that nobody sees a blurred edge. */
const SCALE = 24;

/** A picture of a series, drawn on the spot so that there may be any number of them. */
export function drawPixels(shape: Shape, number: number) {
  const colors: Record<string, string> = {
    '.': pick(GROUNDS, number)[1],
    b: pick(PLUMAGES, number)[1],
    c: '#2b2f3a',
    e: '#e3342f',
    k: '#f2b13c',
    l: '#d98a2b',
    w: '#f7f4ec',
  };
  // The position of a sign here is its index in the palette below, which is written from the same
  // object in the same order.
  const names = Object.keys(colors);
  // The text starts with a line break, and without trim that would add an empty row.
  const rows = SHAPES[shape].trim().split('\n');
  const lines = rows.flatMap((row) => {
    // Every line of a PNG starts with a filter byte, here 0 for none. After it come 16 times 24,
    // or 384, palette indices.
    const line = [0, ...Array.from(row).flatMap((sign) => Array(SCALE).fill(names.indexOf(sign)))];
    return Array<number[]>(SCALE).fill(line);
  });
  // The first eight bytes are placeholders for width and height, filled in below.
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  header.writeUInt32BE(SIDE * SCALE);
  header.writeUInt32BE(SIDE * SCALE, 4);
  const picture = Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(Object.values(colors).join('').replaceAll('#', ''), 'hex')),
    chunk('IDAT', deflateSync(Buffer.from(lines.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${picture.toString('base64')}`;
}

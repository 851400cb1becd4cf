import type { Outline } from 'kestrova-native-ui';

type Point = readonly [x: number, y: number, z: number];

/** The colours of a solid thing: lit from above, in half light and in shade. */
export type Shades = readonly [top: string, left: string, right: string];

const round = (value: number) => Math.round(value * 10) / 10;

/**
 * Draws solid things as they are seen from above one of their corners: x leads down to the right, y down to the left and
 * z up. What is nearer has to be drawn later.
 */
export function isometric(originX: number, originY: number) {
  const place = ([x, y, z]: Point) =>
    [round(originX + (x - y) * 0.866), round(originY + (x + y) / 2 - z)] as const;

  const face = (fill: string, ...corners: Point[]): Outline => ({
    d: `M${corners.map((corner) => place(corner).join(' ')).join('L')}z`,
    fill,
  });

  /** A box on its base. */
  function box([x, y, z]: Point, [width, depth, height]: Point, [top, left, right]: Shades) {
    const [endX, endY, lid] = [x + width, y + depth, z + height];
    return [
      face(left, [x, endY, z], [endX, endY, z], [endX, endY, lid], [x, endY, lid]),
      face(right, [endX, y, z], [endX, endY, z], [endX, endY, lid], [endX, y, lid]),
      face(top, [x, y, lid], [endX, y, lid], [endX, endY, lid], [x, endY, lid]),
    ];
  }

  /** A coin that lies on the ground. */
  function coin(centre: Point, radius: number, height: number, [top, side]: readonly string[]) {
    const [x, y] = place(centre);
    const [rx, ry] = [round(radius * 1.2247), round(radius * 0.7071)];
    return [
      { d: `M${x - rx} ${y}a${rx} ${ry} 0 0 0 ${2 * rx} 0v${-height}h${-2 * rx}z`, fill: side },
      {
        d: `M${x - rx} ${round(y - height)}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`,
        fill: top,
      },
    ];
  }

  /** A pile of coins. */
  const pile = (centre: Point, radius: number, count: number, shades: readonly string[]) =>
    Array.from({ length: count }, (_, index) =>
      coin([centre[0], centre[1], centre[2] + index * 4], radius, 3, shades),
    ).flat();

  return { place, face, box, coin, pile };
}

/** The mark of Ethereum, standing on its lower tip: six faces around a middle line. */
export function ether(x: number, y: number, size: number, shades: readonly string[]): Outline[] {
  const at = (dx: number, dy: number) => `${round(x + dx * size)} ${round(y + dy * size)}`;
  const faces = [
    [at(0, -1), at(0.6, 0.02), at(0, 0.36)],
    [at(0, -1), at(-0.6, 0.02), at(0, 0.36)],
    [at(0, 0.52), at(0.6, 0.18), at(0, 1)],
    [at(0, 0.52), at(-0.6, 0.18), at(0, 1)],
  ];
  const [dark, light] = shades;
  return faces.map((corners, index) => ({
    d: `M${corners.join('L')}z`,
    fill: index % 2 === 0 ? dark : light,
  }));
}

import { PixelRatio } from 'react-native';
import { Drawing } from '../icons/Drawing';

type ModulesProps = {
  /** The modules of each row from left to right, 1 for a dark one. */
  rows: string[];
  /** The side of a module. It is cut to whole pixels of the screen, so that every edge is sharp. */
  side: number;
  rowHeight?: number;
};

export function Modules({ rows, side, rowHeight = side }: ModulesProps) {
  const pixels = PixelRatio.get();
  const sharpSide = Math.max(1, Math.floor(side * pixels)) / pixels;
  const height = rowHeight === side ? 1 : rowHeight / sharpSide;
  const view = [rows[0]?.length ?? 0, rows.length * height] as const;
  // One path, because single shapes would leave fine gaps where they touch.
  const d = rows
    .flatMap((row, y) =>
      [...row.matchAll(/1+/g)].map(
        ({ index, 0: { length } }) => `M${index} ${y * height}h${length}v${height}h${-length}z`,
      ),
    )
    .join('');
  return (
    <Drawing
      art={{ view, outlines: [{ d, fill: '#000' }] }}
      width={view[0] * sharpSide}
      height={view[1] * sharpSide}
    />
  );
}

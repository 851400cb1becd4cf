import { View, type ColorValue } from 'react-native';
import type { Artwork, Sides } from './artwork';
import { Drawing } from './Drawing';
import { useSource, type Source } from './onDemand';

/** A square is one number and takes the caller's `size`; two sides are changed by `width` and `height` only. */
export type Box = number | Sides;

export type FigureLook = {
  size?: number;
  width?: number;
  height?: number;
  color?: ColorValue;
  /** Clockwise, in degrees. */
  rotate?: number;
};

type FigureProps = FigureLook & { name: string; box: Box; source: Source<Record<string, Artwork>> };

/** One drawing of a table; its box is kept free until the table has loaded. */
export function Figure({ name, box, source, size, width, height, color, rotate }: FigureProps) {
  const art = useSource(source)?.[name];
  const [w, h] = typeof box === 'number' ? [size || box, size || box] : box;
  const sides = { width: width || w, height: height || h };
  return art ? (
    <Drawing art={art} {...sides} color={color} rotate={rotate} />
  ) : (
    <View style={sides} />
  );
}

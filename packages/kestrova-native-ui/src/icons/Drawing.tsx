import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { Artwork } from './artwork';

export type DrawingProps = {
  art: Artwork;
  width: number;
  height: number;
  color?: ColorValue;
  /** Clockwise, in degrees. */
  rotate?: number;
};

/** Artwork scaled to a box. It says nothing to screen readers: the control around it has the name. */
export const Drawing = ({ art, width, height, color, rotate = 0 }: DrawingProps) => (
  <Svg
    viewBox={`0 0 ${art.view.join(' ')}`}
    width={width}
    height={height}
    color={color}
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    style={rotate ? { transform: [{ rotate: `${rotate}deg` }] } : undefined}
  >
    {art.outlines.map((outline, index) => (
      <Path key={index} {...outline} />
    ))}
  </Svg>
);

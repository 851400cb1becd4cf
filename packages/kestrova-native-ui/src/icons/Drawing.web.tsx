import type { DrawingProps } from './Drawing';

/** The browser draws the same elements by itself, and react-native-svg stays out of the first load. */
export const Drawing = ({ art, width, height, color, rotate }: DrawingProps) => (
  <svg
    aria-hidden
    viewBox={`0 0 ${art.view.join(' ')}`}
    width={width}
    height={height}
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{
      color: color as string,
      flexShrink: 0,
      transform: rotate ? `rotate(${rotate}deg)` : undefined,
    }}
  >
    {art.outlines.map((outline, index) => (
      <path key={index} {...outline} />
    ))}
  </svg>
);

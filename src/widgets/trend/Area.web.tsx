import type { Area as native } from './Area';

export const Area: typeof native = ({ d, width, height, color }) => (
  <svg aria-hidden width={width} height={height}>
    <path d={d} fill={color} fillOpacity={0.3} />
  </svg>
);

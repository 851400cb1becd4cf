import Svg, { Circle, Path } from 'react-native-svg';

/** A bell that has something to tell. */
export const SvgNotification = ({ width = 64, height = 64 }) => (
  <Svg viewBox="0 0 64 64" width={width} height={height} strokeLinecap="round">
    <Path
      fill="#ee5457"
      d="M28 12a4 4 0 0 1 8 0 16 16 0 0 1 12 15.5V39l5 6v3H11v-3l5-6V27.5A16 16 0 0 1 28 12z"
    />
    <Path fill="#9d9d9d" d="M25 51h14a7 7 0 0 1-14 0z" />
    <Circle cx={46} cy={18} r={12} fill="#f2d14a" stroke="white" strokeWidth={3} />
    <Path stroke="white" strokeWidth={3} d="M46 12v7M46 24v.01" />
  </Svg>
);

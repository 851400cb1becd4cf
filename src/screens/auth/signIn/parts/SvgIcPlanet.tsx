import { Drawing, type Artwork } from 'kestrova-native-ui';
import { View, type ViewProps } from 'react-native';

const RED = '#EE5457';
const PINK = '#F5CFCE';
const VIOLET = '#8E86A3';
const BROWN = '#4B2E2E';

/** The ring passes behind the planet and comes round again in front of it. */
const art: Artwork = {
  view: [112, 112],
  outlines: [
    { d: 'M6.9 76.8A48 13 -20 0 1 97.1 44', stroke: VIOLET, strokeWidth: 4 },
    { d: 'M23 60.4a29 29 0 1 1 58 0a29 29 0 1 1 -58 0z', fill: PINK },
    {
      d: 'M27 45.6C39 50 56 46 68 36.2A29 29 0 0 1 76.6 44.8C62 57 41 61 24 54.6A29 29 0 0 1 27 45.6z',
      fill: RED,
    },
    { d: 'M30 79.4C45 82 66 75 79.6 68.4A29 29 0 0 1 41 87.2 29 29 0 0 1 30 79.4z', fill: RED },
    { d: 'M6.9 76.8A48 13 -20 0 0 97.1 44', stroke: VIOLET, strokeWidth: 4 },
    { d: 'M78.2 32.3C75.4 35.4 76 38.8 73.9 42.6C77.5 40.2 81 40.5 83.8 37.3z', fill: RED },
    { d: 'M82.6 22.2L71.6 26.4L77.7 29zM93.4 31.8L90.3 43.2L87.1 37.5z', fill: BROWN },
    {
      d: 'M99.9 13.7C100.8 23 96.4 30.3 87.1 37.5L77.7 29C83.9 19 90.7 13.8 99.9 13.7z',
      fill: PINK,
    },
    {
      d: 'M99.9 13.7C100.3 18 99.6 21.9 98 25.3L88.7 16.9C91.8 14.9 95.6 13.8 99.9 13.7z',
      fill: RED,
    },
    { d: 'M87.2 26.4a2.8 2.8 0 1 1 5.6 0a2.8 2.8 0 1 1 -5.6 0z', fill: BROWN },
    { d: 'M18 24h.01M36 11h.01M104 66h.01M88 94h.01M12 46h.01', stroke: VIOLET, strokeWidth: 4 },
  ],
};

/** A planet with its ring, and a rocket on its way. */
export const SvgIcPlanet = ({ size = 112, style, ...props }: ViewProps & { size?: number }) => (
  <View {...props} style={[{ opacity: 0.471 }, style]}>
    <Drawing art={art} width={size} height={size} />
  </View>
);

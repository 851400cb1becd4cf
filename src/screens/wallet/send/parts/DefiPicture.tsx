import { Drawing, type Artwork } from 'kestrova-native-ui';

const RED = '#EE5457';
const PINK = '#FBD5D6';
const GREY = '#9AA3AB';

const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** A coin above an open box, which is linked to the nodes of a network. */
const ART: Artwork = {
  view: [112, 112],
  outlines: [
    { d: 'M56 78v14M34 74L20 88M78 74l14 14', stroke: GREY, strokeWidth: 2 },
    { d: disc(56, 96, 5) + disc(17, 91, 5) + disc(95, 91, 5), fill: GREY },
    { d: 'M30 52l26 10v20L30 72z', fill: PINK },
    { d: 'M82 52L56 62v20l26-10z', fill: '#F7B6B8' },
    { d: 'M30 52l-8-9 25 9 9 10zM82 52l8-9-25 9-9 10z', fill: RED },
    { d: disc(56, 30, 16), fill: RED },
    { d: 'M56 20.5l7 9.5-7 9.5-7-9.5z', stroke: '#fff', strokeWidth: 2.5 },
    { d: disc(92, 20, 8), stroke: RED, strokeWidth: 2 },
    { d: 'M88.500 20.300l2.500 2.700 4.500-5', stroke: RED, strokeWidth: 2 },
    { d: disc(20, 22, 8), stroke: GREY, strokeWidth: 2 },
    {
      d: 'M22.500 19.500c-2-2-5-1-5 .7 0 2.400 5 1.200 5 3.600 0 1.700-3 2.700-5 .7M20 16.500v11',
      stroke: GREY,
      strokeWidth: 1.5,
    },
    { d: 'M36 10v6M33 13h6M78 38v5M75.500 40.500h5', stroke: RED, strokeWidth: 1.5 },
  ],
};

export const DefiPicture = () => <Drawing art={ART} width={160} height={160} />;

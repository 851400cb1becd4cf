import { Drawing, type Artwork, type Outline } from 'kestrova-native-ui';

const WHITE = '#fff';

const SPEAKER: Outline[] = [
  {
    d: 'M1 17a16 16 0 1 1 32 0a16 16 0 1 1 -32 0z',
    fill: 'rgba(0, 0, 0, 0.4)',
    stroke: WHITE,
    strokeWidth: 1,
  },
  { d: 'M8.5 14.5h3l4.5 -4v13l-4.5 -4h-3z', fill: WHITE, stroke: WHITE, strokeWidth: 1 },
];

const stroke = (d: string): Outline => ({ d, stroke: WHITE, strokeWidth: 1.5 });

const badge = (...outlines: Outline[]): Artwork => ({
  view: [34, 34],
  outlines: [...SPEAKER, ...outlines],
});

const MUTE = badge(stroke('M20 14.5l5 5M25 14.5l-5 5'));
const UNMUTE = badge(stroke('M19 14q2.2 3 0 6M22 11.5q4.2 5.5 0 11'));

export const IconMute = ({ size = 34 }) => <Drawing art={MUTE} width={size} height={size} />;
export const IconUnmute = ({ size = 34 }) => <Drawing art={UNMUTE} width={size} height={size} />;

const PLAY: Artwork = {
  view: [20, 24],
  outlines: [{ d: 'M2.5 2.5v19l15 -9.5z', fill: WHITE, stroke: WHITE, strokeWidth: 3 }],
};

const PAUSE: Artwork = {
  view: [20, 24],
  outlines: [{ d: 'M2 2h4v20h-4zM14 2h4v20h-4z', fill: WHITE, stroke: WHITE, strokeWidth: 3 }],
};

export const IconPlay = ({ width = 20, height = 24 }) => (
  <Drawing art={PLAY} width={width} height={height} />
);
export const IconPause = ({ width = 20, height = 24 }) => (
  <Drawing art={PAUSE} width={width} height={height} />
);

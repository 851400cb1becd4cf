import { Drawing, type Artwork, type Outline } from 'kestrova-native-ui';

const RED = '#EE5457';
const DARK = '#293444';

const disc = { d: 'M0 45a45 45 0 1 1 90 0a45 45 0 1 1 -90 0z', fill: RED, opacity: 0.12 };

const picture = (...outlines: Outline[]): Artwork => ({
  view: [90, 90],
  outlines: [disc, ...outlines],
});

const phone: Outline[] = [
  {
    d: 'M31 14h28a5 5 0 0 1 5 5v52a5 5 0 0 1 -5 5h-28a5 5 0 0 1 -5 -5v-52a5 5 0 0 1 5 -5z',
    fill: DARK,
  },
  { d: 'M30 20h30v45h-30z', fill: '#fff' },
  { d: 'M45 70.5h.01', stroke: '#fff', strokeWidth: 4 },
];

const PICTURES: Record<string, Artwork> = {
  SMS: picture(
    ...phone,
    {
      d: 'M40 27h32a5 5 0 0 1 5 5v15a5 5 0 0 1 -5 5h-22l-9 8v-8h-1a5 5 0 0 1 -5 -5v-15a5 5 0 0 1 5 -5z',
      fill: RED,
    },
    { d: 'M47 39.5h.01M56 39.5h.01M65 39.5h.01', stroke: '#fff', strokeWidth: 5 },
  ),
  APP: picture(
    ...phone,
    { d: 'M45 25l14 5v11c0 9 -5.5 15 -14 18.5c-8.5 -3.5 -14 -9.5 -14 -18.5v-11z', fill: RED },
    { d: 'M38.5 42l5 5l8.5 -9.5', stroke: '#fff', strokeWidth: 3.5 },
  ),
  MAIL: picture(
    {
      d: 'M22 25h46a5 5 0 0 1 5 5v30a5 5 0 0 1 -5 5h-46a5 5 0 0 1 -5 -5v-30a5 5 0 0 1 5 -5z',
      fill: DARK,
    },
    { d: 'M22 32l23 18l23 -18', stroke: '#fff', strokeWidth: 4 },
  ),
  /** The dial that authenticators show beside a code while it counts. */
  GA: picture(
    { d: 'M21 45a24 24 0 1 1 48 0a24 24 0 1 1 -48 0z', fill: '#fff', stroke: DARK, strokeWidth: 5 },
    { d: 'M45 45v-16a16 16 0 1 1 -13.9 24z', fill: RED },
  ),
};

type FactorPictureProps = { type: string; customIcon?: string; size?: number };

/** Shows where the code is to be found. */
export const FactorPicture = ({ type, customIcon = type, size = 90 }: FactorPictureProps) => (
  <Drawing
    art={PICTURES[customIcon] ?? PICTURES[type] ?? PICTURES.SMS!}
    width={size}
    height={size}
  />
);

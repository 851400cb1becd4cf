import { Drawing, type Artwork } from 'kestrova-native-ui';

const SIDE = 14;

const CHECKED: Artwork = {
  view: [SIDE, SIDE],
  outlines: [
    { d: 'M.8 5.3 0 6.3 5.1 13 14 .85 13.3 0 5.1 7.7z', fill: '#00B976', fillRule: 'evenodd' },
  ],
};

const UNCHECKED: Artwork = {
  view: [SIDE, SIDE],
  outlines: [
    { d: 'M2.5 7a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0z', stroke: 'silver', strokeWidth: 1 },
  ],
};

/** Whether a step is done. */
export const CheckedIcon = ({ checked }: { checked?: boolean | null }) => (
  <Drawing art={checked ? CHECKED : UNCHECKED} width={SIDE} height={SIDE} />
);

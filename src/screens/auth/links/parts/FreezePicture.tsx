import { Drawing, type Artwork } from 'kestrova-native-ui';

const BLUE = '#327BDD';

/** An account under lock, and ice. */
const art: Artwork = {
  view: [112, 112],
  outlines: [
    { d: 'M0 56a56 56 0 1 1 112 0a56 56 0 1 1 -112 0z', fill: BLUE, opacity: 0.1 },
    { d: 'M40 50V40a16 16 0 0 1 32 0V50', stroke: '#293444', strokeWidth: 6 },
    {
      d: 'M34 48H78a5 5 0 0 1 5 5V81a5 5 0 0 1 -5 5H34a5 5 0 0 1 -5 -5V53a5 5 0 0 1 5 -5z',
      fill: BLUE,
    },
    {
      d: 'M56 55V79M45.6 61 66.4 73M45.6 73 66.4 61M52 57.5 56 61 60 57.5M52 76.5 56 73 60 76.5',
      stroke: '#fff',
      strokeWidth: 2.5,
    },
  ],
};

export const FreezePicture = () => <Drawing art={art} width={112} height={112} />;

import { Drawing, type Artwork } from 'kestrova-native-ui';

const PERSON = 'M9 9a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM1 17c.4-3.6 3.5-5.5 8-5.5s7.6 1.9 8 5.5z';

const AVATAR: Artwork = {
  view: [18, 18],
  outlines: [{ d: PERSON, stroke: '#b5b5b5', strokeWidth: 1.4 }],
};

const PLUS: Artwork = {
  view: [18, 18],
  outlines: [{ d: 'M9 2v14M2 9h14', stroke: '#b5b5b5', strokeWidth: 2 }],
};

const MINUS: Artwork = {
  view: [22, 22],
  outlines: [
    { d: 'M0 11a11 11 0 1 1 22 0a11 11 0 1 1 -22 0z', fill: '#EE5457' },
    { d: 'M6 11h10', stroke: '#fff', strokeWidth: 2.4 },
  ],
};

const SHEET: Artwork = {
  view: [98, 117],
  outlines: [
    { d: 'M26 4h58a6 6 0 0 1 6 6v84a6 6 0 0 1 -6 6h-58z', fill: '#FBD5D6' },
    {
      d: 'M14 14h58a6 6 0 0 1 6 6v84a6 6 0 0 1 -6 6h-58a6 6 0 0 1 -6 -6v-84a6 6 0 0 1 6 -6z',
      fill: '#fff',
      stroke: '#CECECE',
      strokeWidth: 2.5,
    },
    { d: 'M43 47a8.5 8.5 0 1 0 0-17 8.5 8.5 0 0 0 0 17z', fill: '#EE5457' },
    { d: 'M27 66c.8-8 7-12.5 16-12.5s15.2 4.5 16 12.5z', fill: '#EE5457' },
    { d: 'M22 78h42M22 88h42M22 98h24', stroke: '#CECECE', strokeWidth: 3 },
  ],
};

export const AvatarPicture = () => <Drawing art={AVATAR} width={18} height={18} />;

export const AddPicture = () => <Drawing art={PLUS} width={16} height={16} />;

/** Takes an entry off a list. */
export const RemovePicture = () => <Drawing art={MINUS} width={22} height={22} />;

export const NobodyPicture = () => <Drawing art={SHEET} width={98} height={117} />;

import { Drawing, type Artwork, type Outline } from 'kestrova-native-ui';
import { View } from 'react-native';

const RED = '#EE5457';
const PINK = '#F5CFCE';
const GREY = '#716A6A';
const GREEN = '#00B976';

const outlined = (d: string, fill = '#fff'): Outline => ({ d, fill, stroke: GREY, strokeWidth: 2 });

const lines = (d: string): Outline => ({ d, stroke: '#C9C4C4', strokeWidth: 3 });

const sentLetter: Artwork = {
  view: [108, 101],
  outlines: [
    { d: 'M6 42 54 6 102 42V95H6z', fill: RED },
    { d: 'M18 18a4 4 0 0 1 4 -4H86a4 4 0 0 1 4 4V82H18z', fill: '#fff', stroke: '#E5E1E1' },
    lines('M30 28H78M30 38H78M30 48H62'),
    { d: 'M6 42 54 72 102 42V95H6z', fill: PINK },
    { d: 'M6 95 50 63a7 7 0 0 1 8 0L102 95z', fill: RED },
  ],
};

const readLetter: Artwork = {
  view: [127, 112],
  outlines: [
    outlined('M4 42 49 8a8 8 0 0 1 10 0L104 42V102H4z', PINK),
    outlined('M18 20H90V84H18z'),
    lines('M30 34H78M30 45H66'),
    outlined('M4 42 54 74 104 42V102H4z', PINK),
    outlined('M4 102 49 67a8 8 0 0 1 10 0L104 102z', RED),
    { d: 'M79 88a24 24 0 1 1 48 0a24 24 0 1 1 -48 0z', fill: GREEN, opacity: 0.2 },
    {
      d: 'M85.295 88a17.705 17.705 0 1 1 35.41 0a17.705 17.705 0 1 1 -35.41 0z',
      fill: GREEN,
    },
    { d: 'M95.5 88.5 101 94 111 82.5', stroke: '#fff', strokeWidth: 3.5 },
  ],
};

const envelope = (art: Artwork) => {
  const [standardWidth, standardHeight] = art.view;
  return ({ width = standardWidth, height = standardHeight }) => (
    <View style={{ opacity: 0.85 }}>
      <Drawing art={art} width={width} height={height} />
    </View>
  );
};

/** A letter on its way. */
export const SvgImgEmailVerify = envelope(sentLetter);

/** A letter that was opened and answered. */
export const SvgImgEmailVerified = envelope(readLetter);

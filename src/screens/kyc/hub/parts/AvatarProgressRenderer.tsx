import { Drawing, Text, type Artwork } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { avatar } from '@/widgets/avatar/drawings';

const GREEN = '#00B976';

const HEIGHT = 106;
const FACE = 90;

type Look = {
  art: Artwork;
  /** Of the disc behind the person. */
  color: string;
  /** Where the person's picture and the text of the badge begin. */
  face: number;
  text: number;
  share: string;
};

const ring = (x: number) => `M${x} 2a51 51 0 1 1 0 102a51 51 0 1 1 0 -102z`;

const LOOKS: Record<1 | 2, Look> = {
  1: {
    art: {
      view: [149, HEIGHT],
      outlines: [
        { d: ring(53), stroke: '#F5F5F5', strokeWidth: 4 },
        { d: 'M53 2a51 51 0 0 1 0 102', stroke: GREEN, strokeWidth: 4 },
        {
          d: 'M120.5 43h22a6 6 0 0 1 6 6v10a6 6 0 0 1 -6 6h-22a6 6 0 0 1 -6 -6v-2l-3.5 -3l3.5 -3v-2a6 6 0 0 1 6 -6z',
          fill: GREEN,
        },
      ],
    },
    color: '#92EEDA',
    face: 8,
    text: 114.5,
    share: '50%',
  },
  2: {
    art: {
      view: [158, HEIGHT],
      outlines: [
        { d: ring(105), stroke: GREEN, strokeWidth: 4 },
        {
          d: 'M6 43h25a6 6 0 0 1 6 6v2l3.5 3l-3.5 3v2a6 6 0 0 1 -6 6h-25a6 6 0 0 1 -6 -6v-10a6 6 0 0 1 6 -6z',
          fill: GREEN,
        },
      ],
    },
    color: '#F8D5B2',
    face: 60,
    text: 0,
    share: '100%',
  },
};

/** The member, and how much of the way is done. */
export function AvatarProgressRenderer({ stage }: { stage: 1 | 2 }) {
  const { art, color, face, text, share } = LOOKS[stage];
  const [width] = art.view;
  return (
    // The badge hangs over on one side; the person stands in the middle.
    <View style={[styles.picture, { width, left: width / 2 - face - FACE / 2 }]}>
      <Drawing art={art} width={width} height={HEIGHT} />
      <View style={[styles.face, { left: face }]}>
        <Drawing art={avatar} width={FACE} height={FACE} color={color} />
      </View>
      <Text
        tone="light"
        bold
        allowFontScaling={false}
        style={[styles.share, { left: text, width: stage === 1 ? 34 : 37 }]}
      >
        {share}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: HEIGHT },
  face: { position: 'absolute', top: 8 },
  share: { position: 'absolute', top: 43, fontSize: 12, lineHeight: 22, textAlign: 'center' },
});

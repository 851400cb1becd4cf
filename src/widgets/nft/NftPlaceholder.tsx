import { Drawing, type Artwork } from 'kestrova-native-ui';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

/** Somebody from outer space, on a grid of squares. */
const VISITOR: Artwork = {
  view: [20, 19],
  outlines: [
    {
      d: 'M4 0h2v2h2v2h4v-2h2v-2h2v2h-2v2h2v2h2v2h2v9h-2v-2h-2v2h-2v-2h-8v2h-2v-2h-2v2h-2v-9h2v-2h2v-2h2v-2h-2zM4 6v7h12v-7zM6 9h2v2h-2zM12 9h2v2h-2zM5 17h4v2h-4zM11 17h4v2h-4z',
      fill: 'currentColor',
      fillRule: 'evenodd',
      opacity: 0.6,
    },
  ],
};

type IconNftEmptyProps = { width?: number; height?: number; color?: ColorValue };

export const IconNftEmpty = ({ width = 48, height = 46, color = '#A5A29F' }: IconNftEmptyProps) => (
  <Drawing art={VISITOR} width={width} height={height} color={color} />
);

/** Stands in place of a picture that is missing or can't be shown. */
export const NftPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[style, styles.box]}>
    <IconNftEmpty />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#f2f2f2' },
});

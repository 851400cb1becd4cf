import { StyleSheet, View } from 'react-native';
import { Mobile } from '../layout/responsive';
import { useTheme } from '../theme/theme';

const styles = StyleSheet.create({
  bib: { position: 'absolute', top: 0, left: 0, right: 0, height: 100 },
});

/** Continues the colour of a phone's header behind the first cards of a screen. */
export const Bib = () => (
  <Mobile>
    <View style={[styles.bib, { backgroundColor: useTheme().palette.navigationBarColor }]} />
  </Mobile>
);

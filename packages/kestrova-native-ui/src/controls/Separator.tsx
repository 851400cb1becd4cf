import { StyleSheet, View } from 'react-native';
import { useVariant } from '../theme/theme';

export const Separator = ({ variant }: { variant?: string }) => (
  <View style={[styles.line, useVariant('Separator', variant).styles.root]} />
);

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, marginVertical: 8, backgroundColor: 'black' },
});

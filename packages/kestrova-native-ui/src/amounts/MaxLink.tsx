import { Text } from 'react-native';
import { useTheme } from '../theme/theme';

/** Stands in a line of text and types the largest amount. */
export const MaxLink = ({ onPress }: { onPress: () => void }) => (
  <Text role="button" style={{ color: useTheme().palette.linkColor }} onPress={onPress}>
    {'  Max'}
  </Text>
);

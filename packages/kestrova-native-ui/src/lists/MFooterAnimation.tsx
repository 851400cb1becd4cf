import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '../theme/theme';

/** The foot of a list whose next page is loading. */
export const MFooterAnimation = () => (
  <View style={useTheme().styles.footerAnimation}>
    <ActivityIndicator size="large" color="#999" />
  </View>
);

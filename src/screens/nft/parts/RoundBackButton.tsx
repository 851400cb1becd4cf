import { IconButton } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

/** The way back on top of a picture, whatever its colours. */
export const RoundBackButton = ({ onPress = NavigationService.back }) => (
  <View style={styles.circle}>
    <IconButton
      name="back"
      size={18}
      color="#1e1e1e"
      aria-label={useTranslate()('common:back')}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    marginLeft: 16,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
});

import { useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { PanResponder, Platform, View } from 'react-native';
import { useOffersLineBank } from '@/api/profile';
import { NavigationService } from '@/services/navigation';
import { Screen } from '@/widgets/page/Screen';

/** On phones a finger, too, leads from one tab to the other. Browsers take it for their own way back. */
export function PaymentMethodsScreen({ children }: { children: ReactNode }) {
  const { styles } = useTheme();
  const canSwipe = useOffersLineBank() && Platform.OS !== 'web';
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      canSwipe && Math.abs(dx) > 30 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_event, { dx }) =>
      NavigationService.navigate(dx < 0 ? 'AccountBinding' : 'BankTransfer'),
  });
  return (
    <Screen kind="list">
      <View style={styles.fill} {...swipe.panHandlers}>
        {children}
      </View>
    </Screen>
  );
}

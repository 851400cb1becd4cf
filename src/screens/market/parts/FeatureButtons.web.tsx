import { Text } from 'kestrova-native-ui';
import { ImageBackground, Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import banner from '@/assets/images/recurring/banner.png';
import { useFeatureActions } from './featureActions';

/** A browser neither scans nor collects payments: it has the recurring orders alone. */
export function FeatureButtons() {
  const t = useTranslate();
  const { openRecurringOrders } = useFeatureActions();
  return (
    <Pressable role="button" style={styles.frame} onPress={openRecurringOrders}>
      <ImageBackground
        source={banner}
        resizeMode="cover"
        style={styles.banner}
        imageStyle={styles.picture}
      >
        <Text tone="light" bold>
          {t('recurring_requests:banner_title')}
        </Text>
        <Text size="tiny" tone="light">
          {t('recurring_requests:banner_slogan')}
        </Text>
      </ImageBackground>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 16, borderRadius: 8, overflow: 'hidden' },
  banner: { minHeight: 48, justifyContent: 'center', paddingVertical: 4, paddingHorizontal: 16 },
  // In a browser it would else keep its own size.
  picture: { width: '100%', height: '100%' },
});

import { ImageBackground, Pressable, StyleSheet, Text } from 'react-native';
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
        <Text style={styles.title}>{t('recurring_requests:banner_title')}</Text>
        <Text style={styles.slogan}>{t('recurring_requests:banner_slogan')}</Text>
      </ImageBackground>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 16, borderRadius: 8, overflow: 'hidden' },
  banner: { height: 48, justifyContent: 'center', paddingHorizontal: 16 },
  // In a browser it would else keep its own size.
  picture: { width: '100%', height: '100%' },
  title: { color: 'white', fontSize: 15, fontWeight: '500' },
  slogan: { color: 'white', fontSize: 11, opacity: 0.9 },
});

import { QoxButton, ResponsiveHeader, useTheme } from 'kestrova-native-ui';
import { Text, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Stands for a screen whose code could not be loaded, which happens on the web alone. */
export function NotLoadedPage() {
  const t = useTranslate();
  const { styles } = useTheme();
  return (
    <View style={[styles.container, { padding: 32, alignItems: 'center' }]}>
      <ResponsiveHeader title="" />
      <Text style={styles.content}>{t('error:network_error')}</Text>
      <QoxButton title={t('error:please_retry')} onPress={() => window.location.reload()} />
    </View>
  );
}

import { Button } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { backToHub } from '../links';

/** Lets the member go on another day: everything submitted so far is kept. */
export function LaterLink() {
  const t = useTranslate();
  return (
    <View style={styles.middle}>
      <Button variant="link" title={t('skip_steps')} onPress={backToHub} />
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center' } });

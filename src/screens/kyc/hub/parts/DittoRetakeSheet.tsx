import { Button, Sheet, StatusFailure, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ReminderProps } from './KycSecurityReminderSheet';
import { Points } from './Points';

/** Tells how a photo gets sharper, and offers to take it again. */
export function DittoRetakeSheet({ isOpen, onClose, onConfirmed }: ReminderProps) {
  const t = useTranslate();
  return (
    <Sheet isOpen={isOpen} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.picture}>
          <StatusFailure size={72} />
        </View>
        <Text size="heading" centred>
          {t('ditto_modal:title')}
        </Text>
        <Text>{t('ditto_modal:description')}</Text>
        <Points texts={['ditto_modal:hint1', 'ditto_modal:hint2', 'ditto_modal:hint3']} />
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button variant="outlined" title={t('skip')} onPress={onClose} />
          </View>
          <View style={styles.button}>
            <Button
              allCapitals={false}
              title={t('retake')}
              onPress={() => {
                onConfirmed();
                onClose();
              }}
            />
          </View>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 24, paddingTop: 8 },
  picture: { alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});

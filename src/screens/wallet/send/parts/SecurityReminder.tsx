import {
  Checkbox,
  QoxButton,
  Sheet,
  StatusFailure,
  Text,
  useCountDownTimer,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { updateRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';

type SecurityReminderProps = { isOpen: boolean; onClose: () => void; onConfirmed: () => void };

/** Stands between the member and whoever may have talked them into sending coins. */
export function SecurityReminder({ isOpen, onClose, onConfirmed }: SecurityReminderProps) {
  const t = useTranslate();
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={t('security_reminder:title')}>
      <Warnings
        onRead={() => {
          onClose();
          onConfirmed();
        }}
      />
    </Sheet>
  );
}

const READING_SECONDS = 10;

const WARNINGS = [
  'security_reminder:description1',
  'security_reminder:description2',
  'security_reminder:description3',
  'security_reminder:description4',
  'security_reminder:description5',
] as const;

function Warnings({ onRead }: { onRead: () => void }) {
  const t = useTranslate();
  const { timeLeft, isExpired } = useCountDownTimer(READING_SECONDS, true);
  const [isLast, setIsLast] = useState(false);

  function confirm() {
    if (isLast) updateRecord('preference', { hideSecurityReminder: true });
    onRead();
  }
  return (
    <View style={styles.content}>
      <View style={styles.picture}>
        <StatusFailure size={64} />
      </View>
      {WARNINGS.map((key, index) => (
        <View key={key} style={styles.warning}>
          <Text>{index + 1}.</Text>
          <Text style={styles.fill}>{t(key)}</Text>
        </View>
      ))}
      <Checkbox
        variant="large"
        value={isLast}
        onSelect={setIsLast}
        label={t('security_reminder:no_reminder_anymore')}
      />
      <QoxButton
        title={`${t('security_reminder:i_understand')}${isExpired ? '' : ` (${timeLeft})`}`}
        disabled={!isExpired}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, paddingTop: 0 },
  picture: { alignItems: 'center' },
  warning: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
});

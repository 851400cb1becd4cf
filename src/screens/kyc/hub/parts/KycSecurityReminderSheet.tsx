import { Checkbox, QoxButton, Sheet, StatusFailure, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Points } from './Points';

const PLEDGES = [
  'kyc_security_reminder:check_description1',
  'kyc_security_reminder:check_description2',
  'kyc_security_reminder:check_description3',
] as const;

export type ReminderProps = { isOpen: boolean; onClose: () => void; onConfirmed: () => void };

/** Warns against lending one's identity before anybody hands it over. The ticks outlast the sheet. */
export function KycSecurityReminderSheet({ isOpen, onClose, onConfirmed }: ReminderProps) {
  const t = useTranslate();
  const [ticked, setTicked] = useState<string[]>([]);
  const toggle = (pledge: string) =>
    setTicked(
      ticked.includes(pledge) ? ticked.filter((other) => other !== pledge) : [...ticked, pledge],
    );
  return (
    <Sheet isOpen={isOpen} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.picture}>
          <StatusFailure size={72} />
        </View>
        <Text size="heading" centred>
          {t('kyc_security_reminder:title')}
        </Text>
        <View style={styles.hints}>
          <Points
            texts={[
              'kyc_security_reminder:hint1',
              'kyc_security_reminder:hint2',
              'kyc_security_reminder:hint3',
            ]}
          />
        </View>
        <Text>{t('kyc_security_reminder:description')}</Text>
        {PLEDGES.map((pledge) => (
          <Checkbox
            key={pledge}
            variant="deepLarge"
            value={ticked.includes(pledge)}
            onSelect={() => toggle(pledge)}
            label={t(pledge)}
          />
        ))}
        <QoxButton
          title={t('security_reminder:i_understand')}
          disabled={ticked.length < PLEDGES.length}
          onPress={() => {
            onConfirmed();
            onClose();
          }}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 24, paddingTop: 8 },
  picture: { alignItems: 'center' },
  hints: { padding: 16, borderRadius: 4, backgroundColor: 'rgba(238, 84, 87, 0.08)' },
});

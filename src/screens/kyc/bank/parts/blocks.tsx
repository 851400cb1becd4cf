import { Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

/** White from edge to edge of the page. */
export const Card = ({ children }: { children: ReactNode }) => (
  <View style={[styles.card, { borderColor: useTheme().palette.divider }]}>{children}</View>
);

type StepProps = {
  number: string;
  title: TextKey;
  label?: ReactNode;
  text?: string;
  isWarning?: boolean;
};

/** What to do, with its number. */
export function Step({ number, title, label, text, isWarning }: StepProps) {
  const t = useTranslate();
  return (
    <View style={styles.step}>
      <Text tone="strong">{number}</Text>
      <View style={styles.words}>
        <View style={styles.titleRow}>
          <Text tone="strong" bold style={styles.title}>
            {t(title)}
          </Text>
          {label}
        </View>
        {!!text && (
          <Text size="small" tone={isWarning ? 'accent' : undefined}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

type BarProps = { title: string; action?: string; disabled?: boolean; onPress: () => void };

/** Stands over what belongs to it, with what can be done about it at its end. */
export const Bar = ({ title, action, disabled, onPress }: BarProps) => (
  <Pressable
    role={action ? 'button' : undefined}
    disabled={disabled || !action}
    onPress={onPress}
    style={[styles.bar, { backgroundColor: useTheme().palette.primaryBgColor }]}
  >
    <Text tone="strong" style={styles.words}>
      {title}
    </Text>
    {!!action && (
      <Text tone="link" numberOfLines={1} style={disabled && styles.disabled}>
        {action}
      </Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  words: { flex: 1 },
  card: {
    gap: 16,
    marginHorizontal: -16,
    padding: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    backgroundColor: 'white',
  },
  step: { flexDirection: 'row', gap: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flexShrink: 1, flexGrow: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 4 },
  disabled: { opacity: 0.4 },
});

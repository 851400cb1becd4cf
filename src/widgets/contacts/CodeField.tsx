import {
  Button,
  formatCountdown,
  Text,
  TextInput,
  useCountdown,
  useTheme,
} from 'kestrova-native-ui';
import { Platform, StyleSheet, View } from 'react-native';
import { FactorPicture } from '../form/FactorPicture';
import { useSubmit } from '../form/useSubmit';

type CodeFieldProps = {
  picture: 'MAIL' | 'SMS' | 'APP';
  title: string;
  subtitle?: string;
  autoFocus?: boolean;
  value: string;
  onChangeText: (code: string) => void;
  /** What the button beside the field does: it sends the code, or pastes it. */
  action: string;
  onAction: () => Promise<void>;
  /** For so long after the last code there is no button, but what is left of the wait. */
  rests: { startTime: number; length: number };
};

/** One of several codes on a page, with the way to get it. */
export function CodeField({
  picture,
  title,
  subtitle,
  action,
  onAction,
  rests,
  ...field
}: CodeFieldProps) {
  const { palette } = useTheme();
  const { countdown, isExpired } = useCountdown(rests);
  const { submit, isSubmitting } = useSubmit(onAction);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <FactorPicture type={picture} size={40} />
        <View style={styles.fill}>
          <Text tone="strong" bold>
            {title}
          </Text>
          {subtitle && <Text size="small">{subtitle}</Text>}
        </View>
      </View>
      <View style={[styles.entry, { borderColor: palette.borderColor }]}>
        <TextInput
          fill
          variant="contactAddTwoFactor"
          placeholder="000000"
          aria-label={title}
          maxLength={6}
          keyboardType={Platform.OS === 'ios' ? 'number-pad' : 'numeric'}
          autoComplete="one-time-code"
          autoCapitalize="none"
          allowFontScaling={false}
          {...field}
        />
        {isExpired ? (
          <Button
            variant="outlined"
            size="S"
            title={action}
            disabled={isSubmitting}
            onPress={() => void submit()}
          />
        ) : (
          <Text centred style={styles.wait}>
            {formatCountdown(countdown)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    paddingBottom: 8,
  },
  wait: { minWidth: 92 },
});

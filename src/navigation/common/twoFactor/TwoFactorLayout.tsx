import {
  Button,
  readClipboard,
  SMS_INTERVAL,
  Text,
  TextInput,
  useCountdown,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TwoFactorParams } from '@/services/routes';
import { FactorPicture } from '@/widgets/form/FactorPicture';
import { useIsKeyboardShown } from '@/widgets/form/useIsKeyboardShown';
import { useSubmit } from '@/widgets/form/useSubmit';
import { useSentCode } from './useSentCode';

const LENGTH = 6;

/** On a phone that is smaller, the keyboard would cover the button to submit. */
const ROOM_FOR_PICTURE = 660;

/** A question or the spinner takes a moment to cover the button that opened it. */
const REST_MS = 500;
const rest = () => new Promise((done) => setTimeout(done, REST_MS));

/** Takes the code and hands it on. Only the user submits it, never the last digit. */
export function TwoFactorLayout({ type, customIcon, onSubmit, ...request }: TwoFactorParams) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [code, setCode] = useState('');
  const { height } = useWindowDimensions();
  const isCrowded = useIsKeyboardShown() && height < ROOM_FOR_PICTURE;
  const { sentAt, otpId, isAwaited, resend } = useSentCode({ type, ...request });
  const { submit, isSubmitting } = useSubmit(() => Promise.all([onSubmit(code, otpId), rest()]));
  const isComplete = code.length === LENGTH && !isAwaited;

  async function paste() {
    const text = await readClipboard();
    if (/^\d{1,6}$/.test(text)) setCode(text);
  }

  return (
    <View style={styles.layout}>
      {!isCrowded && (
        <View style={styles.picture}>
          <FactorPicture type={type} customIcon={customIcon} />
        </View>
      )}
      <Text tone="strong" centred>
        {t(type === 'SMS' ? 'phone_confirmation:title' : 'two_factor:title')}
      </Text>
      <View style={styles.row}>
        <TextInput
          fill
          variant="twoFactor"
          placeholder="000000"
          aria-label={t('two_factor:nav_title')}
          keyboardType={Platform.OS === 'ios' ? 'number-pad' : 'numeric'}
          autoComplete="one-time-code"
          autoCapitalize="none"
          allowFontScaling={false}
          autoFocus
          value={code}
          onChangeText={(text) => text.length <= LENGTH && setCode(text)}
          onSubmitEditing={() => Platform.OS === 'web' && isComplete && void submit()}
        />
        <Pressable
          role="button"
          style={[styles.paste, { borderColor: palette.primaryColor }]}
          onPress={() => void paste()}
        >
          <Text tone="accent">{t('common:paste')}</Text>
        </Pressable>
      </View>
      <Button
        title={t(isAwaited || isSubmitting ? 'common:please_wait' : 'common:submit')}
        disabled={!isComplete || isSubmitting}
        onPress={() => void submit()}
      />
      <View style={styles.countdown}>
        {type === 'SMS' && sentAt !== undefined && <Countdown sentAt={sentAt} onResend={resend} />}
      </View>
    </View>
  );
}

type CountdownProps = { sentAt: number; onResend: () => void };

/** How long the user has to wait for another SMS, and then the way to it. */
function Countdown({ sentAt, onResend }: CountdownProps) {
  const t = useTranslate();
  const { countdown, isExpired } = useCountdown({ startTime: sentAt, length: SMS_INTERVAL });
  if (isExpired) return <Button variant="link" title={t('auth:resend_sms')} onPress={onResend} />;
  return <Text>{t('two_factor:sms_countdown', { seconds: countdown })}</Text>;
}

const styles = StyleSheet.create({
  layout: { paddingHorizontal: 24 },
  picture: { alignItems: 'center', marginTop: 6, marginBottom: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 16, marginBottom: 24 },
  countdown: { alignItems: 'center', marginTop: 16 },
  paste: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: 4 },
});

import type { StaticScreenProps } from '@react-navigation/native';
import {
  getPatterns,
  HeaderCloseButton,
  QoxButton,
  ResponsiveHeader,
  ResponsiveScrollView,
  TextInput,
  useTheme,
  validate,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getRecord } from '@/api/records/records';
import { useLanguage, useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { usePrerequisites } from '@/widgets/guards';
import { LinkTo } from '@/widgets/links/LinkTo';
import { isMobileDevice } from '@/widgets/links/mobileDevice';
import { useSubmit } from '@/widgets/form/useSubmit';
import { GoogleReCaptchaPolicies } from './parts/GoogleReCaptchaPolicies';
import { PasswordInput } from '@/widgets/form/PasswordInput';
import { PasswordManagerButton } from './parts/PasswordManagerButton';
import { SvgIcPlanet } from './parts/SvgIcPlanet';
import { useIsKeyboardShown } from './parts/useIsKeyboardShown';
import { signIn } from './signIn';

/** A link can open the screen, but it can't say what a fresh sign-in leads to. */
type Props = StaticScreenProps<{ onSignedIn?: unknown } | undefined>;

export function SignInScreen({ route }: Props) {
  usePrerequisites(['MustNotSignedIn']);
  const t = useTranslate();
  const { palette, styles: shared } = useTheme();
  const isKeyboardShown = useIsKeyboardShown();
  const [email, setEmail] = useState(() => getRecord('signInInfo').rememberedEmail);
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');

  const pattern = getPatterns(t).email;
  const onSignedIn = route.params?.onSignedIn;
  const next = typeof onSignedIn === 'function' ? () => void onSignedIn() : undefined;
  const { submit, isSubmitting } = useSubmit(async () =>
    setError(await signIn(email, password, next)),
  );
  const isReady = !validate({ value: email.trim() }, pattern) && !isSubmitting;

  return (
    <View style={[shared.fill, { backgroundColor: palette.secondaryBgColor }]}>
      <ResponsiveHeader title={t('common:signIn')} headerLeft={() => <HeaderCloseButton />} />
      <ResponsiveScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          {!isKeyboardShown && <SvgIcPlanet style={styles.planet} />}
          <TextInput
            placeholder={t('form:email')}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            trim
            pattern={pattern}
            errorMsgTestID="error_msg_invalid_username"
            value={email}
            onChangeText={setEmail}
          />
          <PasswordInput
            autoComplete="current-password"
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={() => isReady && void submit()}
          >
            {isMobileDevice() && <PasswordManagerButton />}
          </PasswordInput>
          <View style={styles.links}>
            <LinkTo routeName="SignInModal" params={{ screen: 'UnlockModal' }}>
              <Text style={{ color: palette.linkColor }}>{t('common:cant_login')}</Text>
            </LinkTo>
            <LinkTo routeName="SignInModal" params={{ screen: 'ForgotPasswordModal' }}>
              <Text style={{ color: palette.linkColor }}>{t('common:forgot_password')}</Text>
            </LinkTo>
          </View>
          {!!error && (
            <Text
              role="alert"
              testID="error_msg_invalid_credential"
              style={[styles.centred, { color: palette.errorColor }]}
            >
              {error}
            </Text>
          )}
          <QoxButton title={t('common:signIn')} disabled={!isReady} onPress={() => void submit()} />
          <SignUpLinks />
          <GoogleReCaptchaPolicies />
          <Text
            style={[styles.notice, { color: palette.textColor, borderColor: palette.borderColor }]}
          >
            {t('common:set_up_2fa')}
          </Text>
        </View>
      </ResponsiveScrollView>
    </View>
  );
}

function SignUpLinks() {
  const t = useTranslate();
  const { palette } = useTheme();
  const isEnglish = useLanguage() === 'en';
  const link = [styles.account, { color: palette.primaryColor }];
  return (
    <View style={styles.signUp}>
      {isEnglish && <Text style={{ color: palette.textColor }}>{t('common:sign_up_for')}</Text>}
      <View style={styles.accounts}>
        <LinkTo routeName="SignUpModal">
          <Text style={link}>{t('common:individual_account')}</Text>
        </LinkTo>
        <Text style={{ color: palette.borderColor }}>|</Text>
        <ExternalLink href={t('common:signUpCompanyLink')} style={link}>
          {t('common:corporate_account')}
        </ExternalLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 420, marginHorizontal: 'auto', gap: 20, padding: 24 },
  planet: { alignSelf: 'center' },
  links: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  centred: { textAlign: 'center' },
  signUp: { alignItems: 'center', gap: 8 },
  accounts: { flexDirection: 'row', gap: 12 },
  account: { fontSize: 15, fontWeight: '500' },
  notice: { padding: 12, borderWidth: 1, borderRadius: 4, fontSize: 13, lineHeight: 19 },
});

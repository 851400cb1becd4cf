import { QoxButton, Text, TextInput } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRecord } from '@/api/records/records';
import { useLanguage, useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { PasswordInput } from '@/widgets/form/PasswordInput';
import { useForm } from '@/widgets/form/useForm';
import { useIsKeyboardShown } from '@/widgets/form/useIsKeyboardShown';
import { useSubmit } from '@/widgets/form/useSubmit';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { LinkTo } from '@/widgets/links/LinkTo';
import { isMobileDevice } from '@/widgets/links/mobileDevice';
import { Screen } from '@/widgets/page/Screen';
import { GoogleReCaptchaPolicies } from '../parts/GoogleReCaptchaPolicies';
import { PasswordManagerButton } from './parts/PasswordManagerButton';
import { SvgIcPlanet } from './parts/SvgIcPlanet';
import { signIn } from './signIn';

export function SignInScreen({ route }: ScreenProps<'SignIn'>) {
  const t = useTranslate();
  const isKeyboardShown = useIsKeyboardShown();
  const [error, setError] = useState('');
  const { values, isValid, field } = useForm(
    { email: 'email', password: '' },
    { email: getRecord('signInInfo').rememberedEmail },
  );
  const { submit, isSubmitting } = useSubmit(async () => {
    setError('');
    setError(await signIn(values.email, values.password, route.params?.onSignedIn));
  });
  const isReady = isValid && !isSubmitting;

  return (
    <Screen kind="form">
      {!isKeyboardShown && <SvgIcPlanet style={styles.planet} />}
      <TextInput
        placeholder={t('form:email')}
        errorMsgTestID="error_msg_invalid_username"
        {...field('email')}
      />
      <PasswordInput
        autoComplete="current-password"
        onSubmitEditing={() => isReady && void submit()}
        {...field('password')}
      >
        {isMobileDevice() && <PasswordManagerButton />}
      </PasswordInput>
      <View style={styles.links}>
        <LinkTo routeName="SignInModal" params={{ screen: 'UnlockModal' }}>
          <Text tone="link">{t('common:cant_login')}</Text>
        </LinkTo>
        <LinkTo routeName="SignInModal" params={{ screen: 'ForgotPasswordModal' }}>
          <Text tone="link">{t('common:forgot_password')}</Text>
        </LinkTo>
      </View>
      {!!error && (
        <Text role="alert" tone="error" centred testID="error_msg_invalid_credential">
          {error}
        </Text>
      )}
      <QoxButton title={t('common:signIn')} disabled={!isReady} onPress={() => void submit()} />
      <SignUpLinks />
      <GoogleReCaptchaPolicies />
      <View style={styles.notice}>
        <Text size="small">{t('common:set_up_2fa')}</Text>
      </View>
    </Screen>
  );
}

function SignUpLinks() {
  const t = useTranslate();
  return (
    <View style={styles.signUp}>
      {useLanguage() === 'en' && <Text>{t('common:sign_up_for')}</Text>}
      <View style={styles.accounts}>
        <LinkTo routeName="SignUpModal">
          <Text tone="accent" bold>
            {t('common:individual_account')}
          </Text>
        </LinkTo>
        <Text tone="quiet">|</Text>
        <ExternalLink href={t('common:signUpCompanyLink')} tone="accent" bold>
          {t('common:corporate_account')}
        </ExternalLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  planet: { alignSelf: 'center' },
  links: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  signUp: { alignItems: 'center', gap: 8 },
  accounts: { flexDirection: 'row', gap: 12 },
  notice: { padding: 12, borderWidth: 1, borderColor: '#eaeaea', borderRadius: 4 },
});

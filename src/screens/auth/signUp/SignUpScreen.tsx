import { QoxButton, Text, TextInput } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { RichCheckbox } from '@/widgets/form/RichCheckbox';
import { useForm } from '@/widgets/form/useForm';
import { useSubmit } from '@/widgets/form/useSubmit';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { Screen } from '@/widgets/page/Screen';
import { GoogleReCaptchaPolicies } from '../parts/GoogleReCaptchaPolicies';
import { signUp } from './signUp';

export function SignUpScreen({ route }: ScreenProps<'SignUpModal'>) {
  const t = useTranslate();
  const [isAgreed, setIsAgreed] = useState(false);
  const { values, isValid, field } = useForm({
    email: 'email',
    password: 'newPassword',
    passwordConfirmation: 'passwordConfirmation',
  });
  const { submit, isSubmitting } = useSubmit(() =>
    signUp({ account: values.email, password: values.password, referralCode: route.params?.r }),
  );
  return (
    <Screen kind="form">
      <TextInput placeholder={t('form:email')} {...field('email')} />
      <TextInput secureTextEntry placeholder={t('form:password')} {...field('password')} />
      <TextInput
        secureTextEntry
        placeholder={t('form:password_confirmation')}
        {...field('passwordConfirmation')}
      />
      <RichCheckbox
        variant="default"
        value={isAgreed}
        onSelect={setIsAgreed}
        textKey="form:agree_terms_and_policies"
        values={{ termOfUse: t('form:term_of_use'), privacyPolicy: t('form:privacy_policy') }}
        components={[
          <ExternalLink key="terms" href={t('footer:tos_link')} />,
          <ExternalLink key="privacy" href={t('footer:privacy_policy_link')} />,
        ]}
      />
      <View style={styles.warning}>
        <Text size="small">{t('form:agreement_alert')}</Text>
      </View>
      <QoxButton
        title={t('common:create_account')}
        disabled={!isValid || !isAgreed || isSubmitting}
        onPress={() => void submit()}
      />
      <GoogleReCaptchaPolicies />
    </Screen>
  );
}

const styles = StyleSheet.create({
  warning: { padding: 12, borderWidth: 1, borderColor: '#eaeaea', borderRadius: 4 },
});

import { useQuery } from '@apollo/client/react';
import { QoxButton, showSnackBar, TextInput } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useForm } from '@/widgets/form/useForm';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { resetPassword, sendResetPasswordOTP } from './documents';

const SCREEN = 'ResetPasswordScreen';

const GET_FACTOR = graphql(`
  query getTwoFactorTypeWithToken($token: String!) {
    getTwoFactorTypeWithToken(token: $token)
  }
`);

/** Sets a new password for whoever has the mailed link and the second factor. */
export function ResetPasswordScreen({ route }: ScreenProps<'ResetPasswordModal'>) {
  const t = useTranslate();
  const token = route.params?.reset_password_token ?? '';
  const { data, loading, error } = useQuery(GET_FACTOR, {
    variables: { token },
    context: { endpoint: 'auth', hasSecret: true },
  });
  useErrorMessage(error);

  const { values, isValid, field } = useForm({
    password: 'newPassword',
    passwordConfirmation: 'passwordConfirmation',
  });
  const { submit, isSubmitting } = useSubmit(() => {
    const resetPasswordInput = { ...values, token };
    return confirmByCode({
      factor: (data?.getTwoFactorTypeWithToken ?? '').toUpperCase(),
      send: () => sendResetPasswordOTP(SCREEN, { resetPasswordInput }),
      goesWithout: true,
      act: (otpInput) => resetPassword(SCREEN, { resetPasswordInput, otpInput }),
      onDone: () => {
        showSnackBar(t('forgot:reset_password_success'), { status: 'success' });
        NavigationService.close('ResetPasswordModal');
      },
    });
  });
  return (
    <Screen kind="form">
      <TextInput secureTextEntry placeholder={t('form:password')} {...field('password')} />
      <TextInput
        secureTextEntry
        placeholder={t('form:password_confirmation')}
        {...field('passwordConfirmation')}
      />
      <QoxButton
        title={t('forgot:reset_password')}
        disabled={!isValid || loading || isSubmitting}
        onPress={() => void submit()}
      />
    </Screen>
  );
}

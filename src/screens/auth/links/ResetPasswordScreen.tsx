import { useQuery } from '@apollo/client/react';
import { QoxButton, showSnackBar, Text, TextInput } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { ifComplete, type PartialResult } from '@/api/client/partialResultLink';
import { graphql, type ResultOf } from '@/api/graphql';
import type { Outcome } from '@/api/operations/mutation';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useForm } from '@/widgets/form/useForm';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { resetPassword, sendResetPasswordOTP } from './operations';

const SCREEN = 'ResetPasswordScreen';

const GET_FACTOR = graphql(`
  query getTwoFactorTypeWithToken($token: String!) {
    getTwoFactorTypeWithToken(token: $token)
  }
`);

type Answer = { data?: PartialResult<ResultOf<typeof GET_FACTOR>>; error?: unknown };

function factorIn({ data, error }: Answer): Outcome<string> {
  const known = ifComplete(data);
  if (!known) return { error: error ?? new Error('No answer') };
  return { data: known.getTwoFactorTypeWithToken?.toUpperCase() ?? '' };
}

/** Sets a new password for whoever has the mailed link and the second factor. */
export function ResetPasswordScreen({ route }: ScreenProps<'ResetPasswordModal'>) {
  const t = useTranslate();
  const token = route.params?.reset_password_token ?? '';
  const { data, loading, error, refetch } = useQuery(GET_FACTOR, {
    variables: { token },
    context: { endpoint: 'auth' },
    fetchPolicy: 'network-only',
  });

  /** The profile would tell, but nobody is signed in. */
  async function findFactor() {
    const known = factorIn({ data, error });
    return known.error ? factorIn(await refetch()) : known;
  }

  const { values, isValid, field } = useForm({
    password: 'newPassword',
    passwordConfirmation: 'passwordConfirmation',
  });
  const { submit, isSubmitting } = useSubmit(() => {
    const resetPasswordInput = { ...values, token };
    return confirmByCode({
      factor: findFactor,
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
      {error && (
        <Text role="alert" tone="error">
          {errorsToMessage(error)}
        </Text>
      )}
      <QoxButton
        title={t('forgot:reset_password')}
        disabled={!isValid || loading || isSubmitting}
        onPress={() => void submit()}
      />
    </Screen>
  );
}

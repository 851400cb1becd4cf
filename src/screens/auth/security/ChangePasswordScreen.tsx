import { QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { endSession } from '@/api/operations/signOut';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { PasswordInput } from '@/widgets/form/PasswordInput';
import { useForm } from '@/widgets/form/useForm';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { changePassword, sendChangePasswordOTP } from './operations';

const SCREEN = 'ChangePasswordScreen';

/** Replaces the password, and signs out: whoever goes on here knows the new one. */
export function ChangePasswordScreen() {
  const t = useTranslate();
  const { values, isValid, field } = useForm({
    oldPassword: 'password',
    password: 'newPassword',
    passwordConfirmation: 'passwordConfirmation',
  });

  const { submit, isSubmitting } = useSubmit(() => {
    const changePasswordInput = {
      oldPassword: values.oldPassword,
      newPassword: values.password,
      newPasswordConfirmation: values.passwordConfirmation,
    };
    return confirmByCode({
      send: () => sendChangePasswordOTP(SCREEN, { changePasswordInput }),
      goesWithout: true,
      act: (otpInput) => changePassword(SCREEN, { changePasswordInput, otpInput }),
      onDone: () => {
        endSession(SCREEN);
        NavigationService.reset('ProfileTab');
        showSnackBar(t('change_password:success'), { status: 'success' });
      },
    });
  });

  return (
    <Screen kind="form">
      <Text>{t('change_password:note')}</Text>
      <PasswordInput
        label={t('change_password:old_password_caption')}
        placeholder={t('change_password:old_password_placeholder')}
        {...field('oldPassword')}
      />
      <PasswordInput
        label={t('change_password:new_password_caption')}
        placeholder={t('change_password:new_password_placeholder')}
        {...field('password')}
      />
      <PasswordInput
        label={t('change_password:new_password_confirmation_caption')}
        placeholder={t('change_password:new_password_confirmation_placeholder')}
        {...field('passwordConfirmation')}
      />
      <QoxButton
        title={t('profile:change_password')}
        disabled={!isValid || isSubmitting}
        onPress={() => void submit()}
      />
    </Screen>
  );
}

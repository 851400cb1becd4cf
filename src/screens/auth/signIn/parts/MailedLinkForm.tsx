import { useNavigation } from '@react-navigation/native';
import { QoxButton, showSnackBar, TextInput } from 'kestrova-native-ui';
import type { Outcome } from '@/api/operations/mutation';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { GoogleReCaptchaPolicies } from '../../parts/GoogleReCaptchaPolicies';

type MailedLinkFormProps = {
  send: (email: string) => Promise<Outcome<object>>;
  button: TextKey;
  /** What is told once the mail is on its way. */
  sent: TextKey;
};

/** Has a link mailed to whoever can't sign in, and returns to the sign-in. */
export function MailedLinkForm({ send, button, sent }: MailedLinkFormProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { values, isValid, field } = useForm({ email: 'email' });
  const { submit, isSubmitting } = useSubmit(async () => {
    if (!(await blocking(send(values.email)))) return;
    showSnackBar(t(sent), { status: 'success' });
    if (navigation.isFocused()) navigation.goBack();
  });
  const isReady = isValid && !isSubmitting;
  return (
    <Screen kind="form">
      <TextInput
        placeholder={t('form:email')}
        onSubmitEditing={() => isReady && void submit()}
        {...field('email')}
      />
      <QoxButton title={t(button)} disabled={!isReady} onPress={() => void submit()} />
      <GoogleReCaptchaPolicies />
    </Screen>
  );
}

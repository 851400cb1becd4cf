import { Alert, QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { useTranslate } from '@/services/i18n';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { deleteAccount } from './operations';

/** Applies for the end of the account, which our staff then go through with the member. */
export function DeletionScreen() {
  const t = useTranslate();
  const [isSent, setIsSent] = useState(false);

  const { submit, isSubmitting } = useSubmit(async () => {
    const answers = { yes: t('confirm'), isDestructive: true };
    const [title, text] = [t('profile:delete_account'), t('deletion:delete_account_alert_desc')];
    if (!(await Alert.ask(title, text, answers))) return;
    // An answer that got lost may have been a yes: once is enough.
    setIsSent(true);
    if (await blocking(deleteAccount('DeletionScreen', {}))) {
      showSnackBar(t('profile:delete_account_success'), { status: 'success' });
    }
  });

  return (
    <Screen
      foot={
        <QoxButton
          title={t('profile:delete_account')}
          disabled={isSent || isSubmitting}
          onPress={() => void submit()}
        />
      }
      style={{ gap: 24, padding: 24 }}
    >
      <Text>{t('deletion:desc1')}</Text>
      <Text>{t('deletion:desc2')}</Text>
      <Text tone="accent">{t('deletion:note')}</Text>
    </Screen>
  );
}

import { Alert, IconButton, showSnackBar, useTheme } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { cancelWithdraw } from '../operations';

type CancelWithdrawalButtonProps = { id: string; onAnswered: () => void };

/** Takes back a withdrawal that is held for review. */
export function CancelWithdrawalButton({ id, onAnswered }: CancelWithdrawalButtonProps) {
  const t = useTranslate();
  const { palette } = useTheme();

  const { submit, isSubmitting } = useSubmit(async () => {
    const answers = { yes: t('sure'), isDestructive: true };
    if (!(await Alert.ask('', t('history:sure_to_cancel_withdrawal'), answers))) return;
    if (await blocking(cancelWithdraw('', { cancelWithdrawInput: { uuid: id } }))) {
      showSnackBar(t('history:withdrawal_cancelled'), { status: 'success' });
    }
    // It may have gone out already, or be cancelled though the answer got lost.
    onAnswered();
  });

  return (
    <IconButton
      name="ion-ios-close-circle"
      aria-label={t('history:cancel_withdrawal')}
      color={palette.closeButtonColor}
      disabled={isSubmitting}
      onPress={() => void submit()}
    />
  );
}

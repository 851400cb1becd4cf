import { Alert, Toggle } from 'kestrova-native-ui';
import { useState } from 'react';
import { useTranslate } from '@/services/i18n';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { updateSubscribeLending, type Subscription } from '../documents';

/** Whether a subscription renews, as the server last said. */
export function RenewSwitch({ subscription }: { subscription: Subscription }) {
  const t = useTranslate();
  const [changed, setChanged] = useState(subscription);
  // A list that was read anew knows better.
  const [listed, setListed] = useState(subscription);
  if (listed !== subscription) {
    setListed(subscription);
    setChanged(subscription);
  }

  const { submit, isSubmitting } = useSubmit(async (subscribeNext: boolean) => {
    const [title, message] = subscribeNext
      ? (['yield:renew_dialog_title', 'yield:renew_dialog_desc'] as const)
      : (['yield:cancel_renew_dialog_title', 'yield:cancel_renew_dialog_desc'] as const);
    if (!(await Alert.ask(t(title), t(message), { yes: t('yes'), no: t('no') }))) return;
    const { id } = subscription;
    const done = await blocking(
      updateSubscribeLending('AssetLendingScreen', {
        subscribeLendingInput: { id, subscribeNext },
      }),
    );
    if (done?.updateSubscribeLending) {
      setChanged({ ...subscription, ...done.updateSubscribeLending });
    }
  });

  return (
    <Toggle
      aria-label={t('yield:renew_subscription_checkbox')}
      value={changed.subscribeNext ?? false}
      disabled={isSubmitting}
      onValueChange={(value) => void submit(value)}
    />
  );
}

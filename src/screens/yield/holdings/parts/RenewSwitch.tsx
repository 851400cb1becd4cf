import { Alert, Text, Toggle, UNKNOWN } from 'kestrova-native-ui';
import { useState } from 'react';
import { hasFailed } from '@/api/client/partialResultLink';
import { useTranslate } from '@/services/i18n';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { chooseRenewal, type Subscription } from '../operations';

/** Whether a subscription renews, as the server last said. It can be changed even while that isn't known. */
export function RenewSwitch({ subscription }: { subscription: Subscription }) {
  const t = useTranslate();
  // Counts until the list is read anew.
  const [change, setChange] = useState({ of: subscription, renews: subscription.subscribeNext });
  const renews = change.of === subscription ? change.renews : subscription.subscribeNext;

  const { submit, isSubmitting } = useSubmit(async (subscribeNext: boolean) => {
    const [title, message] = subscribeNext
      ? (['yield:renew_dialog_title', 'yield:renew_dialog_desc'] as const)
      : (['yield:cancel_renew_dialog_title', 'yield:cancel_renew_dialog_desc'] as const);
    if (!(await Alert.ask(t(title), t(message), { yes: t('yes'), no: t('no') }))) return;
    const done = await blocking(chooseRenewal(subscription.id, subscribeNext));
    if (done) setChange({ of: subscription, renews: done.subscribeNext });
  });

  return (
    <>
      {renews === null && hasFailed(subscription, 'subscribeNext') && <Text>{UNKNOWN}</Text>}
      <Toggle
        aria-label={t('yield:renew_subscription_checkbox')}
        value={renews ?? false}
        disabled={isSubmitting}
        onValueChange={(value) => void submit(value)}
      />
    </>
  );
}

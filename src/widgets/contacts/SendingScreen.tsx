import { Checkbox, HeaderButtons, QoxButton } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Screen } from '../page/Screen';

type SendingScreenProps = {
  /** What is sent, as the agreement calls it. */
  currency: string;
  /** Whether all of it stands on the screen: what is sent, to whom, and what that costs. */
  isShown: boolean;
  /** Whether it is being asked for anew. */
  isLoading: boolean;
  isAgreed: boolean;
  setIsAgreed: (isAgreed: boolean) => void;
  onSubmit: () => void;
  children: ReactNode;
};

/** The last look at what goes to a contact, and can't be taken back. */
export function SendingScreen({
  currency,
  isShown,
  isLoading,
  isAgreed,
  setIsAgreed,
  onSubmit,
  children,
}: SendingScreenProps) {
  const t = useTranslate();
  return (
    <Screen
      header={{
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item title={t('cancel')} onPress={NavigationService.dismissAll} />
          </HeaderButtons>
        ),
      }}
      foot={
        <QoxButton
          title={t('asset:submit_send')}
          disabled={!isAgreed || !isShown || isLoading}
          onPress={onSubmit}
        />
      }
    >
      {children}
      {isShown && (
        <Checkbox
          variant="large"
          value={isAgreed}
          onSelect={setIsAgreed}
          label={t('asset:send_agreement', { currency })}
        />
      )}
    </Screen>
  );
}

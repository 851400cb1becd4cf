import { Checkbox, HeaderButtons, QoxButton, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { useUserProfilesCache } from '@/api/profile';
import { hasSecondFactor } from '@/api/profile/userProfile';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { askForSecondFactor } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useAllContacts } from '../contacts/documents';
import { openReceipt } from '../moveOnce';
import { sendWithdrawOTP, useWithdraw } from './documents';
import { SecurityReminder } from './parts/SecurityReminder';
import { TransferCard } from './parts/TransferCard';
import { isDefiAccount, sentAmount } from './rules';

const SCREEN = 'SendDetailScreen';

/** Shows what goes to whom. Nothing is sent that didn't stand here. */
export function SendDetailScreen({ route }: ScreenProps<'SendDetail'>) {
  const { currency, contactId, amount, precision } = route.params;
  const t = useTranslate();
  const { twoFactorType } = useUserProfilesCache().data.user;
  const { hideSecurityReminder } = useRecord('preference');
  const contacts = useAllContacts(SCREEN, { currency: currency as never });
  const contact = contacts.data?.find(({ id }) => id === contactId);
  const [isAgreed, setIsAgreed] = useState(false);
  const [isReminding, setIsReminding] = useState(false);
  const withdraw = useWithdraw(() => setIsAgreed(false));

  const transactionInput = {
    currency: currency as never,
    amount: sentAmount(amount, precision),
    contactId,
    note: '',
  };
  const confirm = () =>
    void confirmByCode({
      factor: twoFactorType,
      send: () => sendWithdrawOTP(SCREEN, { transactionInput }),
      act: (otpInput) => withdraw({ transactionInput, otpInput: otpInput! }),
      onDone: openReceipt,
    });

  function agreed() {
    NavigationService.close('DefiConfirmModal');
    confirm();
  }

  function goOn() {
    if (contact && isDefiAccount(contact)) {
      NavigationService.navigate('DefiConfirmModal', { onAgreed: agreed });
    } else confirm();
  }

  function submit() {
    if (!hasSecondFactor(twoFactorType)) void askForSecondFactor();
    else if (hideSecurityReminder) goOn();
    else setIsReminding(true);
  }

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
          disabled={!isAgreed || !contact}
          onPress={submit}
        />
      }
    >
      <Loaded query={contacts}>
        {() =>
          contact ? (
            <>
              <TransferCard {...route.params} contact={contact} />
              <Checkbox
                variant="large"
                value={isAgreed}
                onSelect={setIsAgreed}
                label={t('asset:send_agreement', { currency })}
              />
            </>
          ) : (
            <Text centred role="alert">
              {t('contact:not_found')}
            </Text>
          )
        }
      </Loaded>
      <SecurityReminder
        isOpen={isReminding}
        onClose={() => setIsReminding(false)}
        onConfirmed={goOn}
      />
    </Screen>
  );
}

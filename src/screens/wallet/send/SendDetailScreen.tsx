import { Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { hasFailed } from '@/api/client/partialResultLink';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { placeOf, type Contact } from '@/widgets/contacts/contact';
import { SendingScreen } from '@/widgets/contacts/SendingScreen';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useAgreement } from '@/widgets/form/useAgreement';
import { Loaded } from '@/widgets/page/Loaded';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { useAllContacts } from '../contacts/operations';
import { openReceipt } from '../moveOnce';
import { sendWithdrawOTP, useTransferTerms, useWithdraw } from './operations';
import { SecurityReminder } from './parts/SecurityReminder';
import { TransferCard } from './parts/TransferCard';
import { actualAmount, feeTo, isDefiAccount, sentAmount } from './rules';

const SCREEN = 'SendDetailScreen';

/** Shows what goes to whom, as the server tells it now. Nothing is sent that didn't stand here. */
export function SendDetailScreen({ route }: ScreenProps<'SendDetail'>) {
  const { currency, contactId, estimate } = route.params;
  const t = useTranslate();
  const { hideSecurityReminder } = useRecord('preference');
  const coin = { currency };
  const contacts = useAllContacts(SCREEN, coin);
  // One whose address fails is there all the same, and the page offers to ask for it again.
  const contact = contacts.data?.find(
    (known: Contact) =>
      known.id === contactId && (placeOf(known) || hasFailed(known, 'address', 'email')),
  );
  const terms = useTransferTerms(SCREEN, currency, contact);
  const place = contact ? placeOf(contact) : '';
  const fee = contact && place && terms.data ? feeTo(contact, terms.data.fees) : undefined;
  const amount = sentAmount(route.params.amount, terms.data?.precision ?? 0);
  const actual = actualAmount(amount, fee);
  const [isAgreed, setIsAgreed] = useAgreement(fee ? [place, fee] : undefined);
  const [isReminding, setIsReminding] = useState(false);
  const withdraw = useWithdraw(() => setIsAgreed(false));

  const transactionInput = { ...coin, amount, contactId, note: '' };
  const sent = { transactionInput, to: place };
  const confirm = () =>
    void confirmByCode({
      reconcile: () => withdraw.reconcile(sent),
      send: () => sendWithdrawOTP(SCREEN, { transactionInput }),
      act: (otpInput) => withdraw(sent, otpInput),
      onDone: openReceipt,
    });

  function refetch() {
    void contacts.refetch();
    void terms.refetch();
  }
  useOnReturn(refetch);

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
    if (hideSecurityReminder) goOn();
    else setIsReminding(true);
  }

  return (
    <SendingScreen
      currency={currency}
      isShown={Number(actual) > 0}
      isLoading={contacts.loading || terms.loading}
      isAgreed={isAgreed}
      setIsAgreed={setIsAgreed}
      onSubmit={submit}
    >
      <Loaded query={contacts}>
        {() =>
          contact ? (
            <Loaded query={{ ...terms, data: fee, refetch }}>
              {() => <TransferCard {...{ currency, contact, amount, fee, actual, estimate }} />}
            </Loaded>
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
    </SendingScreen>
  );
}

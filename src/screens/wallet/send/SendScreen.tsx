import { hasFailed } from '@/api/client/partialResultLink';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useTransferTerms } from './operations';
import { SendForm } from './parts/SendForm';
import { feeTo } from './rules';

/** How much of a coin goes to a contact. */
export function SendScreen({ route }: ScreenProps<'Send'>) {
  const { currency, contact } = route.params;
  const t = useTranslate();
  const terms = useTransferTerms('SendScreen', currency, contact);
  const { data } = terms;
  const isKnown =
    data &&
    feeTo(contact, data.fees) !== undefined &&
    (contact.isInternal || data.minimum !== undefined);
  // What failed of the contact is only read anew where it was chosen.
  const refetch = hasFailed(contact, 'isInternal', 'currencyVersion')
    ? NavigationService.back
    : terms.refetch;
  return (
    <Screen header={{ title: t('asset:send_coin', { name: currency }) }}>
      <Loaded query={{ ...terms, data: isKnown ? data : undefined, refetch }}>
        {(known) => <SendForm currency={currency} contact={contact} terms={known} />}
      </Loaded>
    </Screen>
  );
}

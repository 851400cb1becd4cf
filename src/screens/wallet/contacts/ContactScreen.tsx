import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import type { Contact } from '@/widgets/contacts/contact';
import { ContactBook } from '@/widgets/contacts/ContactBook';
import { FoundContacts } from '@/widgets/contacts/FoundContacts';
import { contactPages, deleteContact, useAllContacts } from './operations';

const SCREEN = 'ContactScreen';

/** The address book of one coin. */
export function ContactScreen({ route }: ScreenProps<'Contact'>) {
  const { currency } = route.params;
  const t = useTranslate();
  const actions = {
    onChoose: (contact: Contact) => NavigationService.navigate('Send', { currency, contact }),
    onAdd: () => NavigationService.navigate('ContactAdd', { currency }),
  };
  return (
    <ContactBook
      heading={t('contact:all_contacts_for_currency', { currency })}
      pages={contactPages('Contact_Screen', { currency })}
      remove={(contactId) => deleteContact(SCREEN, { contactId })}
      renderFound={(text) => <FoundInCoin {...actions} currency={currency} text={text} />}
      {...actions}
    />
  );
}

type FoundInCoinProps = Omit<ComponentProps<typeof FoundContacts>, 'query'> & { currency: string };

const FoundInCoin = ({ currency, ...found }: FoundInCoinProps) => (
  <FoundContacts {...found} query={useAllContacts(`${SCREEN}_SearchScreen`, { currency })} />
);

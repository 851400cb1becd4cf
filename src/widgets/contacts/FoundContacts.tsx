import { QoxList } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { Loaded } from '../page/Loaded';
import { findContacts, type Contact } from './contact';
import { ContactRow } from './ContactRow';
import { NoContacts } from './NoContacts';

type FoundContactsProps<Known extends Contact> = {
  /** All contacts of the book. */
  query: ComponentProps<typeof Loaded<readonly Known[]>>['query'];
  text: string;
  onChoose: (contact: Known) => void;
  onAdd: () => void;
};

/** What a search in an address book finds. */
export function FoundContacts<Known extends Contact>({
  query,
  text,
  onChoose,
  onAdd,
}: FoundContactsProps<Known>) {
  const t = useTranslate();
  const keyword = text.trim();
  return (
    <Loaded query={query}>
      {(contacts) => {
        const found = findContacts(contacts, text);
        if (found.length === 0) return <NoContacts isSearch={keyword !== ''} onAdd={onAdd} />;
        return (
          <QoxList
            sections={[{ headerTitle: t('search_result'), data: found }]}
            keyExtractor={({ id }) => id}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <ContactRow contact={item} keyword={keyword} onPress={() => onChoose(item)} />
            )}
          />
        );
      }}
    </Loaded>
  );
}

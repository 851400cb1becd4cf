import {
  Alert,
  HeaderButtons,
  HeaderIcon,
  showSnackBar,
  Text,
  useTheme,
  type PageInput,
} from 'kestrova-native-ui';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '@/api/operations/mutation';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { blocking } from '../form/useSubmit';
import { PagedList } from '../page/PagedList';
import { Screen } from '../page/Screen';
import type { Contact } from './contact';
import { AddRow, ContactRow } from './ContactRow';
import { NoContacts } from './NoContacts';

type ContactBookProps<Known extends Contact> = {
  /** Stands above the contacts. */
  heading: string;
  /** Fetches one page, as `memberPages` makes it. */
  pages: (page: PageInput) => Promise<Known[]>;
  pageSize?: number;
  remove: (id: string) => Promise<Outcome<object>>;
  /** Shows the contacts that fit a text, as `FoundContacts` does. */
  renderFound: (text: string) => ReactElement;
  onChoose: (contact: Known) => void;
  onAdd: () => void;
};

/** An address book, from which everything starts that is sent to somebody. */
export function ContactBook<Known extends Contact>({
  heading,
  pages,
  pageSize,
  remove,
  renderFound,
  onChoose,
  onAdd,
}: ContactBookProps<Known>) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [hasContacts, setHasContacts] = useState(false);
  const [isEditing, setIsEditing] = useState(false);

  async function read(page: PageInput) {
    const contacts = await pages(page);
    if (page.after === '0') setHasContacts(contacts.length > 0);
    return contacts;
  }

  async function askToRemove(id: string, reload: () => void) {
    const answers = { yes: t('confirm'), isDestructive: true };
    if (!(await Alert.ask(t('contact:confirm_delete'), undefined, answers))) return;
    if (!(await blocking(remove(id)))) return;
    showSnackBar(t('contact:contact_deleted'), { status: 'success' });
    reload();
  }

  const openSearch = () =>
    NavigationService.navigate('Search', {
      searchPlaceholder: t('contact:search_contact'),
      renderSearchResult: renderFound,
      onChangeSearchText: () => {},
    });

  const buttons = isEditing ? (
    <HeaderButtons.Item title={t('contact:done')} onPress={() => setIsEditing(false)} />
  ) : (
    <>
      <HeaderIcon name="icon-edit" aria-label={t('edit')} onPress={() => setIsEditing(true)} />
      <HeaderIcon
        name="icon-search"
        aria-label={t('contact:search_contact')}
        onPress={openSearch}
      />
    </>
  );

  return (
    <Screen
      kind="list"
      header={{ headerRight: () => hasContacts && <HeaderButtons>{buttons}</HeaderButtons> }}
    >
      <PagedList
        pages={read}
        pageSize={pageSize}
        renderEntry={(contact, reload) => (
          <ContactRow
            contact={contact}
            onPress={() => onChoose(contact)}
            onRemove={isEditing ? () => void askToRemove(contact.id, reload) : undefined}
          />
        )}
        header={
          hasContacts ? (
            <>
              <AddRow onPress={onAdd} />
              <View style={[styles.heading, { backgroundColor: palette.sectionHeaderColor }]}>
                <Text size="small" role="heading" aria-level={2}>
                  {heading}
                </Text>
              </View>
            </>
          ) : undefined
        }
        empty={<NoContacts onAdd={onAdd} />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ heading: { paddingVertical: 8, paddingHorizontal: 16 } });

import { HighlightText, Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { FreeTransfer } from '../orders/FreeTransfer';
import { placeOf, type Contact } from './contact';
import { AddPicture, AvatarPicture, RemovePicture } from './pictures';

type ContactRowProps = {
  contact: Contact;
  /** What was searched for. */
  keyword?: string;
  onPress: () => void;
  /** Gives the row a button that deletes the contact. */
  onRemove?: () => void;
};

export function ContactRow({ contact, keyword = '', onPress, onRemove }: ContactRowProps) {
  const t = useTranslate();
  const name = contact.name ?? '';
  return (
    <Line
      picture={<AvatarPicture />}
      onPress={onPress}
      beside={
        onRemove && (
          <Pressable
            role="button"
            aria-label={`${t('delete')} ${name}`}
            onPress={onRemove}
            style={styles.remove}
          >
            <RemovePicture />
          </Pressable>
        )
      }
    >
      <View style={styles.names}>
        <HighlightText words={[keyword]} variant="title" style={styles.name}>
          {name}
        </HighlightText>
        <Network {...contact} />
      </View>
      <HighlightText words={[keyword]} variant="content" size="S">
        {placeOf(contact)}
      </HighlightText>
      {contact.isInternal && <FreeTransfer />}
    </Line>
  );
}

/** Leads to the form for a new contact, and stands above those that there are. */
export function AddRow({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  return (
    <Line picture={<AddPicture />} onPress={onPress}>
      <Text tone="strong">{t('contact:add_new_contact')}</Text>
    </Line>
  );
}

/** The contact's network, and whether nothing can be sent there. Members are reached without one. */
function Network({ isInternal, suspended, currencyProtocolName }: Contact) {
  const t = useTranslate();
  const isStopped = !isInternal && suspended;
  if (!currencyProtocolName && !isStopped) return null;
  return (
    <View style={[styles.tag, isStopped && styles.stopped]}>
      <Text size="tiny">
        {currencyProtocolName}
        {isStopped && (
          <Text tone="error" bold>
            {currencyProtocolName ? ' ' : ''}
            {t('contact:protocol_suspended')}
          </Text>
        )}
      </Text>
    </View>
  );
}

type LineProps = {
  picture: ReactNode;
  onPress: () => void;
  beside?: ReactNode;
  children: ReactNode;
};

function Line({ picture, onPress, beside, children }: LineProps) {
  const { palette } = useTheme();
  return (
    <View style={[styles.line, { backgroundColor: palette.secondaryBgColor }]}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
      >
        <View style={styles.avatar}>{picture}</View>
        <View style={styles.texts}>{children}</View>
      </Pressable>
      {beside}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  press: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.6 },
  avatar: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#f4f4f4',
  },
  texts: { flex: 1, gap: 4 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { flexShrink: 1 },
  tag: { paddingHorizontal: 6, borderRadius: 4, backgroundColor: '#f0f0f0' },
  stopped: { backgroundColor: 'rgba(238, 84, 87, 0.1)' },
  remove: { padding: 16 },
});

import { Alert, HeaderCloseButton, HeaderIcon, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAvailableFeaturesOrEmployee, useProfile } from '@/api/profile';
import { useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { handleEditPhone, openBankAccount } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Separator } from '@/widgets/page/Separator';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { openDocument, type KycDocumentName } from '../kycDocuments';
import { STEPS_NEED, type Progress } from '../steps';
import { openIdentity } from '../links';
import { DittoRetakeSheet } from './parts/DittoRetakeSheet';
import { ItemRow } from './parts/ItemRow';
import { KycSecurityReminderSheet } from './parts/KycSecurityReminderSheet';
import { LevelHeader } from './parts/LevelHeader';
import { levelOne, levelTwo, needsFieldsNote, type Item } from './rows';

/** The home of the verification: every item of both levels, how it stands, and the way to its step. */
export function MemberTypeScreen({ route }: ScreenProps<'MemberType'>) {
  const t = useTranslate();
  const profile = useProfile({ skipCache: true, needs: STEPS_NEED });
  useOnReturn(() => void profile.refetch());
  const isCorporate = profile.data?.user.isCorporate;
  const openHelp = () =>
    NavigationService.navigateWebView(
      t(isCorporate ? 'member_type:corporate_faq_title' : 'member_type:nav_title'),
      t(isCorporate ? 'member_type:corporate_faq_link' : 'member_type:detail_link'),
    );
  return (
    <Screen
      style={styles.page}
      header={{
        headerLeft: route.params?.isFromDesktopHeader
          ? () => <View />
          : () => <HeaderCloseButton />,
        headerRight: () => (
          <HeaderIcon name="icon-evil-question" aria-label={t('profile:faq')} onPress={openHelp} />
        ),
      }}
    >
      <Loaded query={profile}>{(data) => <Levels profile={data} />}</Loaded>
    </Screen>
  );
}

function Levels({ profile }: { profile: Progress }) {
  const t = useTranslate();
  const { user, itemSubmitted } = profile;
  const hasPendingOrder = useStreamPendingOrder().status === 'pending';
  const hasClarityCheck = useAvailableFeaturesOrEmployee('ditto_ui');
  const [isReminded, setIsReminded] = useState(false);
  const [blurred, setBlurred] = useState<KycDocumentName>();

  async function replaceDocument(name: KycDocumentName) {
    const isWanted =
      !itemSubmitted[name] ||
      (await Alert.ask(t('secondary_id:reupload_id'), t('secondary_id:reupload_id_warning'), {
        yes: t('change'),
      }));
    if (isWanted) openDocument(name, user);
  }
  function open({ name, isBlurred }: Item) {
    if (name === 'phone' || name === 'taiwanPhone') handleEditPhone(user, hasPendingOrder);
    else if (name === 'bank') void openBankAccount();
    else if (name === 'identity') {
      if (user.kyc.profileVerified) openIdentity(profile);
      else setIsReminded(true);
    } else if (name !== 'email') {
      if (isBlurred) setBlurred(name);
      else void replaceDocument(name);
    }
  }
  const draw = (item: Item) => (
    <View key={item.name}>
      <Separator />
      <ItemRow
        item={item}
        hasHelp={item.name === 'selfieWithId' && !user.isCorporate}
        onPress={() => open(item)}
      />
    </View>
  );
  return (
    <View>
      <LevelHeader level={1} reached={user.accountLevel} />
      {levelOne(profile, t, hasClarityCheck).map(draw)}
      <Separator />
      {needsFieldsNote(profile) && (
        <View style={styles.note}>
          <Text style={styles.emoji}>☝️</Text>
          <Text tone="accent" style={styles.words}>
            {t('id_verification:fields_note')}
          </Text>
        </View>
      )}
      <LevelHeader level={2} reached={user.accountLevel} />
      <Loaded query={useProfile({ needs: [...STEPS_NEED, 'withdrawalBankAccount'] })}>
        {(known) => levelTwo(known, t).map(draw)}
      </Loaded>
      <Separator />
      <KycSecurityReminderSheet
        isOpen={isReminded}
        onClose={() => setIsReminded(false)}
        onConfirmed={() => openIdentity(profile)}
      />
      <DittoRetakeSheet
        isOpen={blurred !== undefined}
        onClose={() => setBlurred(undefined)}
        onConfirmed={() => blurred && openDocument(blurred, user)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 0 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  emoji: { fontSize: 26 },
  words: { flex: 1 },
});

import { ContentLoader, copyText, showSnackBar, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import type { User } from '@/api/profile';
import { useTranslate, type Translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { AvatarRenderer, IconApproved } from '@/widgets/avatar/AvatarRenderer';
import { STAGE } from '@/widgets/guards';
import { named, openNextStep } from '../rows';

type ProfileHeaderProps = { user: User; isLoading?: boolean };

/** Who is signed in, how far they have come, and what comes next. */
export function ProfileHeader({ user, isLoading = false }: ProfileHeaderProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isActivated, accountLevel, anyKycRejected } = user;
  // A profile that hasn't come yet says nothing of its member, least of all that something is missing.
  const isKnown = Boolean(user.id);
  const isVerified = isActivated === true && accountLevel >= STAGE.CAN_RECEIVE_AND_SEND;
  const needsAttention = isKnown && (!isVerified || anyKycRejected);
  const open = () => openNextStep(user);
  return (
    <View style={styles.header}>
      <View style={[styles.block, { backgroundColor: palette.secondaryBgColor }]}>
        {isKnown && (
          <Pressable role="button" style={styles.badge} onPress={open}>
            {isVerified && <IconApproved />}
            <Text tone="strong" bold>
              {`${levelName(user, t)} ﹥`}
            </Text>
          </Pressable>
        )}
        <View style={[styles.column, isLoading && styles.hidden]} aria-hidden={isLoading}>
          <Avatar level={accountLevel} avatarUrl={user.avatarUrl} canEdit={isVerified} />
          <Text tone="strong" style={styles.email}>
            {user.email}
          </Text>
          {!!user.id && <Uid id={user.id} />}
        </View>
        {isLoading && (
          <View style={styles.loader}>
            <ContentLoader width={320} height={200} shapes={SHAPES} />
          </View>
        )}
      </View>
      <Text
        size="small"
        tone={needsAttention ? 'error' : 'plain'}
        {...(needsAttention && { role: 'link', onPress: open })}
        style={styles.note}
      >
        {isKnown ? noteFor(user, t) : ' '}
      </Text>
    </View>
  );
}

const levelName = ({ isActivated, accountLevel }: User, t: Translate) =>
  isActivated ? named(t, `member_type:tier${accountLevel}`) : t('member_type:guest');

function noteFor({ isActivated, anyKycRejected, accountLevel }: User, t: Translate) {
  if (!isActivated) return t('member_type:guest_note');
  if (anyKycRejected) return t('member_type:kyc_rejected_note');
  return named(t, `member_type:tier${accountLevel}_note`);
}

type AvatarProps = { level: number; avatarUrl: string; canEdit: boolean };

function Avatar({ canEdit, ...avatar }: AvatarProps) {
  const t = useTranslate();
  const picture = <AvatarRenderer size={96} {...avatar} />;
  if (!canEdit) return picture;
  return (
    <Pressable
      role="button"
      aria-label={t('nft:select_photo')}
      onPress={() => NavigationService.navigate('AvatarSelectionModal')}
    >
      {picture}
      <View style={styles.pen}>
        <SvgIcon name="icon-edit" size={16} color="white" />
      </View>
    </Pressable>
  );
}

/** Its first part is enough to tell members apart; customer service may want all of it. */
function Uid({ id }: { id: string }) {
  const t = useTranslate();
  async function copy() {
    if (await copyText(id)) showSnackBar(t('common:copied'), { status: 'success' });
  }
  return (
    <Pressable role="button" style={styles.uid} onPress={() => void copy()}>
      <Text size="small">{`UID: ${id.split('-')[0]}`}</Text>
      <SvgIcon name="copy" size={14} />
    </Pressable>
  );
}

const SHAPES = [
  { left: 112, top: 19, width: 96, height: 96, borderRadius: 48 },
  { left: 73, top: 134, width: 180, height: 14 },
  { left: 80, top: 164, width: 160, height: 14 },
];

const styles = StyleSheet.create({
  header: { marginTop: 30 },
  block: { paddingVertical: 24, paddingHorizontal: 16 },
  badge: {
    position: 'absolute',
    top: 24,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingLeft: 12,
    paddingRight: 8,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: '#f4f4f4',
  },
  // As high before the profile has come as afterwards.
  column: { alignItems: 'center', minHeight: 170 },
  hidden: { opacity: 0 },
  email: { marginVertical: 15, fontSize: 17 },
  loader: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  pen: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 12,
    backgroundColor: '#4a4a4a',
  },
  uid: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: -12,
    paddingVertical: 12,
  },
  note: { paddingTop: 12, paddingHorizontal: 16 },
});

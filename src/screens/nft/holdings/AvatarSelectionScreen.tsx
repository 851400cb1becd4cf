import {
  HeaderButtons,
  QoxListItem,
  showSnackBar,
  SvgIcon,
  Text,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { AvatarRenderer } from '@/widgets/avatar/AvatarRenderer';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { NftImage } from '@/widgets/nft/NftImage';
import { IconNftEmpty } from '@/widgets/nft/NftPlaceholder';
import { PagedList } from '@/widgets/page/PagedList';
import { Screen } from '@/widgets/page/Screen';
import { ownedPages, removeNftAvatar, updateNftAvatar, type OwnedNft } from './operations';

const SCREEN = 'AvatarSelectionScreen';

/** Has the member choose a profile picture: the default one, or one of their NFTs. */
export function AvatarSelectionScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { accountLevel, avatarNftSn } = useUserProfilesCache().data.user;
  const [picked, setPicked] = useState<string>();
  const chosen = picked ?? avatarNftSn;

  const { submit } = useSubmit(async () => {
    // While the picture in force isn't known, it stays unless the member picks another one.
    if (chosen === undefined) return NavigationService.back();
    const saving = chosen
      ? updateNftAvatar(SCREEN, { ownershipId: chosen })
      : removeNftAvatar(SCREEN, {});
    if (!(await blocking<object>(saving))) return;
    NavigationService.back();
    showSnackBar(t('common:success'), { status: 'success' });
  });

  return (
    <Screen
      kind="list"
      header={{
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item title={t('save')} onPress={() => void submit()} />
          </HeaderButtons>
        ),
      }}
    >
      <PagedList
        pages={ownedPages(SCREEN, { hasImg: true })}
        columns={isDesktop ? 5 : 3}
        header={
          <>
            <View style={styles.gap} />
            <QoxListItem
              role="radio"
              aria-checked={chosen === ''}
              onPress={() => setPicked('')}
              accessoryType={chosen === '' ? 'checkmark' : 'none'}
              accessoryColor={palette.primaryColor}
            >
              <View style={styles.standard}>
                <AvatarRenderer level={accountLevel} />
                <Text tone="strong">{t('nft:use_default')}</Text>
              </View>
            </QoxListItem>
            <View style={styles.gap} />
            <Text size="heading" style={styles.caption}>
              {t('nft:choose_from_nft_assets')}
            </Text>
          </>
        }
        renderEntry={(nft) => (
          <Choice nft={nft} isChosen={nft.id === chosen} onPress={() => setPicked(nft.id)} />
        )}
        empty={
          <View style={styles.empty}>
            <IconNftEmpty width={80} height={76.6} />
            <Text>{t('nft:no_nfts_yet')}</Text>
          </View>
        }
      />
    </Screen>
  );
}

type ChoiceProps = { nft: OwnedNft; isChosen: boolean; onPress: () => void };

const Choice = ({ nft, isChosen, onPress }: ChoiceProps) => (
  <Pressable
    role="radio"
    aria-label={nft.name ?? undefined}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.choice}
  >
    <NftImage {...nft} style={styles.picture} />
    {isChosen && (
      <View style={styles.mark}>
        <SvgIcon name="checked" size={18} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  gap: { height: 32 },
  standard: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  caption: { padding: 16 },
  choice: { paddingHorizontal: 6, paddingBottom: 12 },
  picture: { aspectRatio: 1, borderRadius: 4 },
  mark: {
    position: 'absolute',
    right: 12,
    bottom: 18,
    padding: 1,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  empty: { alignItems: 'center', gap: 16, margin: 'auto', padding: 48 },
});

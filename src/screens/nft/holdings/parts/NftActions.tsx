import { IconButton, QoxButton, Sheet, showSnackBar, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import type { NftOwnership } from '../../operations';
import { hideNftOwnership, refreshNft } from '../operations';

const SCREEN = 'NftDetailScreen';

/** Has an NFT's texts and pictures read anew, hides it from the list or shows it there again. */
export function NftActions({ owned }: { owned: NftOwnership }) {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const collectionId = owned.collection?.id ?? '';
  const isHidden = owned.hide === true;
  const close = () => setIsOpen(false);

  const refresh = useSubmit(async () => {
    if (!(await blocking(refreshNft(SCREEN, { collectionId })))) return;
    showSnackBar(t('nft:refresh_success'), { status: 'success' });
  });

  const hide = useSubmit(async () => {
    const hidden = await blocking(hideNftOwnership(SCREEN, { sn: owned.id, hide: !isHidden }));
    if (!hidden) return;
    close();
    NavigationService.back();
    showSnackBar(t(isHidden ? 'nft:hide_nft.unhide_success' : 'nft:hide_nft.hide_success'), {
      status: 'success',
    });
  });

  return (
    <View style={styles.buttons}>
      <View style={styles.circle}>
        <IconButton
          name="icon-evil-refresh"
          size={24}
          aria-label={t('common:refresh')}
          onPress={() => void refresh.submit()}
        />
      </View>
      <View style={styles.circle}>
        <IconButton
          name="icon-overflow"
          size={20}
          aria-label={t('common:more')}
          onPress={() => setIsOpen(true)}
        />
      </View>
      <Sheet isOpen={isOpen} onClose={close} title={owned.nft?.name ?? ''}>
        <View style={styles.sheet}>
          {!isHidden && <Text centred>{t('nft:hide_nft.hide_desc')}</Text>}
          <QoxButton
            noUpperCase
            title={t(isHidden ? 'nft:hide_nft.unhide_title' : 'nft:hide_nft.hide_title')}
            onPress={() => void hide.submit()}
          />
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12, marginLeft: 'auto' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: 16,
  },
  sheet: { gap: 16, padding: 24, paddingTop: 8 },
});

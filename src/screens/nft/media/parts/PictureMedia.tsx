import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import { showFailure } from '../failure';
import type { ViewerProps } from '../kinds';

/** A picture that a press enlarges. */
export function PictureMedia({ address, mimeType }: ViewerProps) {
  const t = useTranslate();
  const [hasFailed, setHasFailed] = useState(false);
  function fail() {
    setHasFailed(true);
    showFailure();
  }
  return (
    <Pressable
      role="button"
      aria-label={t('nft:full_screen')}
      disabled={hasFailed}
      onPress={() => NavigationService.navigate('MediaFullScreenModal', { address, mimeType })}
      style={styles.fill}
    >
      <NftImage imgUrl={address} imgMimeType={mimeType} style={styles.fill} onError={fail} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

import { MLoadingSpinner } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import type { ViewerProps } from '../kinds';
import { useSound } from '../sound';
import { PlayButton } from './PlayButton';

/** A sound that can be tried in its place; a press on its picture opens the player. */
export function TouchSound({ address, cover }: ViewerProps) {
  const t = useTranslate();
  const sound = useSound(address);
  return (
    <View style={styles.fill}>
      <Pressable
        role="button"
        aria-label={t('nft:full_screen')}
        onPress={() =>
          NavigationService.navigate('AudioPlayerModal', { ...cover, fileUrl: address })
        }
        style={styles.fill}
      >
        <NftImage {...cover} style={styles.fill} />
      </Pressable>
      {sound.isLoading && (
        <View style={styles.cover}>
          <MLoadingSpinner />
        </View>
      )}
      <PlayButton isSmall sound={sound} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

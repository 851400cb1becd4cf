import { MLoadingSpinner } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import type { ViewerProps } from '../kinds';
import { play, useSound } from '../sound';
import { IconPause, IconPlay } from './icons';

/** A sound that can be tried in its place; a press on its picture opens the player. */
export function TouchSound({ address, cover }: ViewerProps) {
  const t = useTranslate();
  const { player, isPlaying, isLoaded, hasFailed } = useSound(address);
  function open() {
    player.pause();
    NavigationService.navigate('AudioPlayerModal', { imgUrl: cover, fileUrl: address });
  }
  return (
    <View style={styles.fill}>
      <Pressable role="button" aria-label={t('nft:full_screen')} onPress={open} style={styles.fill}>
        <NftImage imgUrl={cover} style={styles.fill} />
      </Pressable>
      {!isLoaded && !hasFailed && (
        <View style={styles.cover}>
          <MLoadingSpinner />
        </View>
      )}
      <Pressable
        role="button"
        aria-label={t(isPlaying ? 'nft:pause' : 'nft:play')}
        disabled={!isLoaded}
        onPress={() => (isPlaying ? player.pause() : void play(player))}
        style={styles.button}
      >
        <View style={styles.circle}>
          {isPlaying ? <IconPause width={10} height={12} /> : <IconPlay width={10} height={12} />}
        </View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { position: 'absolute', right: 6, bottom: 6, padding: 10 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 17,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});

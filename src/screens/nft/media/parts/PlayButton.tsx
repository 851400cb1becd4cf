import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { Sound } from '../sound';
import { IconPause, IconPlay } from './icons';

/** Starts a sound or has it wait. The small one lies in the corner of a picture. */
export function PlayButton({ sound, isSmall }: { sound: Sound; isSmall?: boolean }) {
  const t = useTranslate();
  const { player, isPlaying, isLoaded } = sound;
  const Icon = isPlaying ? IconPause : IconPlay;
  async function toggle() {
    if (isPlaying) return player.pause();
    // At its end it waits to be taken back to its start.
    if (player.duration > 0 && player.currentTime >= player.duration) await player.seekTo(0);
    player.play();
  }
  return (
    <Pressable
      role="button"
      aria-label={t(isPlaying ? 'nft:pause' : 'nft:play')}
      disabled={!isLoaded}
      onPress={() => void toggle()}
      style={isSmall ? styles.corner : styles.large}
    >
      {isSmall ? (
        <View style={styles.circle}>
          <Icon width={10} height={12} />
        </View>
      ) : (
        <Icon />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  large: { alignSelf: 'center', padding: 20 },
  corner: { position: 'absolute', right: 6, bottom: 6, padding: 10 },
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

import { IconButton, MLoadingSpinner } from 'kestrova-native-ui';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { NftImage } from '@/widgets/nft/NftImage';
import { showFailure } from './failure';
import { PlayButton } from './parts/PlayButton';
import { SeekBar } from './parts/SeekBar';
import { useSound } from './sound';

/** What the buttons take of the height. */
const ROOM = 240;

/** Plays an NFT that is to be heard. */
export function AudioPlayerScreen({ route }: ScreenProps<'AudioPlayerModal'>) {
  const { fileUrl, ...cover } = route.params;
  const t = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const sound = useSound(fileUrl);
  const { player, isPlaying, position, duration, isLoading, hasFailed } = sound;
  const goesOnAfterwards = useRef(false);

  useEffect(() => player.play(), [player]);
  useEffect(() => {
    if (hasFailed) showFailure();
  }, [hasFailed]);

  /** Whoever looks for a place hears nothing meanwhile. */
  function hold() {
    if (!isPlaying) return;
    goesOnAfterwards.current = true;
    player.pause();
  }
  async function seek(to: number) {
    await player.seekTo(to);
    if (goesOnAfterwards.current) player.play();
    goesOnAfterwards.current = false;
  }

  const side = Math.min(width, height - top - bottom - ROOM);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + 30 }]}>
      <View style={styles.header}>
        <IconButton
          name="icon-evil-close"
          size={22}
          color="white"
          aria-label={t('common:close')}
          onPress={NavigationService.back}
        />
      </View>
      <View style={styles.picture}>
        <NftImage {...cover} style={{ width: side, height: side }} />
        {isLoading && (
          <View style={StyleSheet.absoluteFill}>
            <MLoadingSpinner />
          </View>
        )}
      </View>
      <View style={styles.controls}>
        <PlayButton sound={sound} />
        <SeekBar
          trackLength={duration}
          currentPosition={position}
          onSlidingStart={hold}
          onSeek={(to) => void seek(to)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  header: { flexDirection: 'row', paddingVertical: 23, paddingHorizontal: 23 },
  picture: { flex: 1, alignItems: 'center' },
  controls: { width: '100%', maxWidth: 600, marginHorizontal: 'auto', paddingHorizontal: 16 },
});

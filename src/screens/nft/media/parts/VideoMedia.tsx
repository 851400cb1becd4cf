import { MLoadingSpinner } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NftImage } from '@/widgets/nft/NftImage';
import { NftPlaceholder } from '@/widgets/nft/NftPlaceholder';
import { showFailure } from '../failure';
import type { ViewerProps } from '../kinds';
import { IconMute, IconUnmute } from './icons';
import { Video } from './Video';

/** A video that runs in its place without sound, until somebody wants to hear it or presses it to see it larger. */
export function VideoMedia({ address, cover }: ViewerProps) {
  const t = useTranslate();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isMuted, setIsMuted] = useState(true);
  if (state === 'failed') return <NftPlaceholder style={styles.fill} />;
  function fail() {
    setState('failed');
    showFailure();
  }
  return (
    <View style={styles.fill}>
      <Video
        address={address}
        label={t('nft:full_screen')}
        isMuted={isMuted}
        onReady={() => setState('ready')}
        onError={fail}
      />
      {state === 'loading' && (
        <View style={styles.cover}>
          {!!cover.imgUrl && <NftImage {...cover} style={styles.fill} />}
          <MLoadingSpinner />
        </View>
      )}
      <Pressable
        role="switch"
        aria-label={t('nft:mute')}
        aria-checked={isMuted}
        onPress={() => setIsMuted(!isMuted)}
        style={styles.sound}
      >
        {isMuted ? <IconUnmute /> : <IconMute />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  sound: { position: 'absolute', right: 6, bottom: 6, padding: 10 },
});

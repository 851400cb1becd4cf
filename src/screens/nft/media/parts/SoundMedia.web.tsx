import { useIsFocused } from '@react-navigation/native';
import { useResponsive } from 'kestrova-native-ui';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NftImage } from '@/widgets/nft/NftImage';
import type { ViewerProps } from '../kinds';
import { TouchSound } from './TouchSound';

/** A wide page has room for the browser's own player. */
export const SoundMedia = (props: ViewerProps) =>
  useResponsive().isDesktop ? <PageSound {...props} /> : <TouchSound {...props} />;

function PageSound({ address, cover }: ViewerProps) {
  const audio = useRef<HTMLAudioElement>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) audio.current?.pause();
  }, [isFocused]);
  return (
    <View style={styles.column}>
      <NftImage {...cover} style={styles.fill} />
      <audio ref={audio} src={address} controls autoPlay loop style={{ width: '100%' }} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 20, backgroundColor: 'white' },
  fill: { flex: 1 },
});

import { useIsFocused } from '@react-navigation/native';
import { useEvent } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAudioMode } from '../sound';

export type VideoProps = {
  address: string;
  /** Says what a press does. */
  label: string;
  isMuted: boolean;
  onReady: () => void;
  onError: () => void;
};

/** Outside of the component, where the player would count as a value of the drawing that nobody may change. */
const mute = (player: VideoPlayer, isMuted: boolean) => {
  player.muted = isMuted;
};

/** Runs over and over while its screen is in front; a press shows it in the phone's own player. */
export function Video({ address, label, isMuted, onReady, onError }: VideoProps) {
  const view = useRef<VideoView>(null);
  const [isFull, setIsFull] = useState(false);
  useAudioMode();
  const player = useVideoPlayer(address, (made) => {
    made.loop = true;
    made.muted = true;
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const tell = useEffectEvent(() => {
    if (status === 'readyToPlay') onReady();
    if (status === 'error') onError();
  });
  useEffect(() => tell(), [status]);
  useEffect(() => mute(player, isMuted), [player, isMuted]);
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? player.play() : player.pause()), [player, isFocused]);
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => void view.current?.enterFullscreen().catch(() => {})}
      style={StyleSheet.absoluteFill}
    >
      <VideoView
        ref={view}
        player={player}
        nativeControls={false}
        contentFit={isFull ? 'contain' : 'cover'}
        style={StyleSheet.absoluteFill}
        onFullscreenEnter={() => setIsFull(true)}
        onFullscreenExit={() => {
          setIsFull(false);
          player.play();
        }}
      />
    </Pressable>
  );
}

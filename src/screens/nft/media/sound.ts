import {
  setAudioModeAsync,
  useAudioPlayer,
  useAudioPlayerStatus,
  type AudioPlayer,
} from 'expo-audio';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** Other apps' sound stops on iPhones, and is turned down elsewhere. */
const AUDIO_MODE_SETTINGS = {
  allowsRecording: false,
  interruptionMode: Platform.OS === 'ios' ? 'doNotMix' : 'duckOthers',
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  shouldRouteThroughEarpiece: true,
} as const;

/** Makes an NFT heard even while the phone is silent. */
export const useAudioMode = () =>
  useEffect(() => {
    setAudioModeAsync(AUDIO_MODE_SETTINGS).catch(() => {});
  }, []);

/** A sound, which ends with whoever shows it, however late it has loaded. Times are in seconds. */
export function useSound(address: string) {
  useAudioMode();
  const player = useAudioPlayer(address, { updateInterval: 250 });
  const { playing, currentTime, duration, isLoaded, error } = useAudioPlayerStatus(player);
  return {
    player,
    isPlaying: playing,
    position: currentTime,
    duration,
    isLoaded,
    // A browser that waits for a press before it plays has no fault to tell.
    hasFailed: !isLoaded && Boolean(error),
  };
}

/** At its end a sound waits to be taken back to its start. */
export async function play(player: AudioPlayer) {
  if (player.duration > 0 && player.currentTime >= player.duration) await player.seekTo(0);
  player.play();
}

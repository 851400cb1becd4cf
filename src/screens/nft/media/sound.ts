import { useIsFocused } from '@react-navigation/native';
import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** Other apps' sound stops on iPhones, and is turned down elsewhere. */
const AUDIO_MODE_SETTINGS = {
  allowsRecording: false,
  interruptionMode: Platform.OS === 'ios' ? 'doNotMix' : 'duckOthers',
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  // Through the earpiece, Android puts the whole phone into a call, and nothing ends that.
  shouldRouteThroughEarpiece: false,
} as const;

/** Makes an NFT heard even while the phone is silent. */
export const useAudioMode = () =>
  useEffect(() => {
    setAudioModeAsync(AUDIO_MODE_SETTINGS).catch(() => {});
  }, []);

/**
 * A sound, which ends with whoever shows it, however late it has loaded, and rests while another screen is in front. Times
 * are in seconds.
 */
export function useSound(address: string) {
  useAudioMode();
  const player = useAudioPlayer(address, { updateInterval: 250 });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) player.pause();
  }, [player, isFocused]);
  const { playing, currentTime, duration, isLoaded, error } = useAudioPlayerStatus(player);
  return {
    player,
    isPlaying: playing,
    position: currentTime,
    duration,
    isLoaded,
    isLoading: !isLoaded && !error,
    // A browser that waits for a press before it plays has no fault to tell.
    hasFailed: !isLoaded && Boolean(error),
  };
}

export type Sound = ReturnType<typeof useSound>;

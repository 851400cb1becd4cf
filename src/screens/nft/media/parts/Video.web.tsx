import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { VideoProps } from './Video';

/** On iPhones only this one shows a video alone. */
type AppleVideo = { webkitEnterFullscreen?: () => void };

/** Runs over and over while its screen is in front; a press gives it the whole screen, with the browser's own controls. */
export function Video({ address, label, isMuted, onReady, onError }: VideoProps) {
  const video = useRef<HTMLVideoElement & AppleVideo>(null);
  const [isFull, setIsFull] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) video.current?.play().catch(() => {});
    else video.current?.pause();
  }, [isFocused]);

  useEffect(() => {
    function follow() {
      setIsFull(document.fullscreenElement === video.current);
      // Leaving the whole screen may have stopped it.
      if (!document.fullscreenElement) video.current?.play().catch(() => {});
    }
    document.addEventListener('fullscreenchange', follow);
    return () => document.removeEventListener('fullscreenchange', follow);
  }, []);

  function enlarge() {
    const shown = video.current;
    if (shown?.requestFullscreen) shown.requestFullscreen().catch(() => {});
    else shown?.webkitEnterFullscreen?.();
  }

  return (
    <Pressable role="button" aria-label={label} onPress={enlarge} style={StyleSheet.absoluteFill}>
      <video
        ref={video}
        src={address}
        loop
        playsInline
        muted={isMuted}
        controls={isFull}
        onCanPlay={onReady}
        onError={onError}
        style={{ width: '100%', height: '100%', objectFit: isFull ? 'contain' : 'cover' }}
      />
    </Pressable>
  );
}

import { formatCountdown, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Slider } from './Slider';

type SeekBarProps = {
  /** In seconds, as the others. */
  trackLength: number;
  currentPosition: number;
  onSlidingStart: () => void;
  onSeek: (position: number) => void;
};

/** How much of a sound has been heard, and what is still to come. */
export function SeekBar({ trackLength, currentPosition, onSlidingStart, onSeek }: SeekBarProps) {
  const t = useTranslate();
  return (
    <View style={styles.bar}>
      <View style={styles.times}>
        <Text size="tiny" style={styles.time}>
          {formatCountdown(currentPosition)}
        </Text>
        {trackLength > 0 && (
          <Text size="tiny" style={styles.time}>
            {`-${formatCountdown(Math.max(0, trackLength - currentPosition))}`}
          </Text>
        )}
      </View>
      <Slider
        label={t('nft:playback_position')}
        value={currentPosition}
        max={Math.max(trackLength, currentPosition, 1)}
        onSlide={onSlidingStart}
        onRelease={onSeek}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 4 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { color: 'rgba(255, 255, 255, 0.72)' },
});

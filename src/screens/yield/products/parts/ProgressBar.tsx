import { StyleSheet, View } from 'react-native';

const COLOR = '#f6bb00';

type ProgressBarProps = { 'aria-label': string; percent: number };

/** How much of something is taken. */
export const ProgressBar = ({ percent, ...props }: ProgressBarProps) => (
  <View
    {...props}
    role="progressbar"
    aria-valuenow={percent}
    aria-valuemin={0}
    aria-valuemax={100}
    style={styles.track}
  >
    <View style={[styles.bar, styles.taken, { width: `${Math.min(percent, 100)}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 3, overflow: 'hidden', backgroundColor: '#ececec' },
  bar: { height: 8, borderRadius: 3 },
  taken: { backgroundColor: COLOR },
});

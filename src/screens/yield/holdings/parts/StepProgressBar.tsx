import { Triangle } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';

const COLOR = '#f6bb00';

/** Beyond them the gaps between the days would leave no room for the days themselves. */
const MOST_DAYS_APART = 100;

type StepProgressBarProps = { 'aria-label': string; days: number; run: number };

/** The days of a term, those that have run in colour. A mark stands at the last one. */
export const StepProgressBar = ({ days, run, ...props }: StepProgressBarProps) => (
  <View {...props} role="progressbar" aria-valuemin={0} aria-valuemax={days} aria-valuenow={run}>
    <View style={[styles.bar, days <= MOST_DAYS_APART && styles.apart]}>
      {Array.from({ length: days }, (_, day) => (
        <View key={day} style={[styles.day, day < run && styles.run]} />
      ))}
    </View>
    {days > 1 && (
      <View style={[styles.mark, { left: `${((days - 1) / days) * 100}%` }]}>
        <Triangle direction="down" width={8} height={6} color={COLOR} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 8, borderRadius: 3, overflow: 'hidden' },
  apart: { gap: 1 },
  day: { flex: 1, backgroundColor: '#ececec' },
  run: { backgroundColor: COLOR },
  mark: { marginTop: 2, marginLeft: -4 },
});

import { formatTime, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { layOut } from './layout';

const DAY = 24 * 60 * 60 * 1000;
const LABELS = 4;

/** As much of a date as tells the labels of a period apart. */
function formatFor(period: number) {
  if (period <= 2 * DAY) return 'HH:mm';
  return period <= 200 * DAY ? 'MM/DD' : 'YYYY/MM';
}

type TimeAxisProps = {
  layout: NonNullable<ReturnType<typeof layOut>>;
  width: number;
  dividerColor?: string;
};

/** Evenly spaced times below a chart. */
export function TimeAxis({ layout: { start, end }, dividerColor }: TimeAxisProps) {
  const { palette } = useTheme();
  const step = (end - start) / LABELS;
  const times = Array.from({ length: LABELS }, (_, index) => start + step * (index + 0.5));
  return (
    <View style={[styles.axis, { borderColor: dividerColor ?? palette.separatorColor }]}>
      {times.map((time) => (
        <Text key={time} size="tiny" tone="quiet" centred style={styles.label}>
          {formatTime(time, formatFor(end - start))}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  axis: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  label: { flex: 1 },
});

import { QoxSegmentedControl } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { updateRecord, useRecord } from '@/api/records/records';
import { DURATIONS } from '../rules';

/** Chooses how far back the price chart goes, everywhere. */
export function RangeSelector() {
  const { duration } = useRecord('preference');
  return (
    <QoxSegmentedControl
      items={[...DURATIONS]}
      value={duration}
      onSelect={(value) => updateRecord('preference', { duration: value })}
      buttonStyle={styles.tab}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, paddingHorizontal: 0, alignItems: 'center' },
  text: { fontSize: 15 },
});

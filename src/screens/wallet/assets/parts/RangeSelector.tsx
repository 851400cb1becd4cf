import { QoxSegmentedControl } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { updateRecord, useRecord } from '@/api/records/records';
import { NAV_DURATIONS } from '../rules';

/** Chooses how far back the wallet's line goes. */
export function RangeSelector() {
  const { navDuration } = useRecord('preference');
  return (
    <QoxSegmentedControl
      items={[...NAV_DURATIONS]}
      value={navDuration}
      onSelect={(value) => updateRecord('preference', { navDuration: value })}
      style={styles.ranges}
      buttonStyle={styles.range}
    />
  );
}

const styles = StyleSheet.create({
  ranges: { flex: 1, maxWidth: 320 },
  range: { flex: 1, alignItems: 'center' },
});

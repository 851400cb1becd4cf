import { DashedLine } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';

const GREY = '#cfcfcf';

/** Where a ticket would be torn off. */
export const DashSeparator = () => (
  <View style={styles.row}>
    <View style={[styles.notch, styles.left]} />
    <View style={styles.line}>
      <DashedLine height={2} dashLength={8} dashGap={8} dashColor={GREY} />
    </View>
    <View style={[styles.notch, styles.right]} />
  </View>
);

const SIDE = 9;

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: -24,
  },
  line: { flex: 1 },
  notch: {
    borderTopWidth: SIDE,
    borderBottomWidth: SIDE,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  left: { borderLeftWidth: SIDE, borderLeftColor: GREY },
  right: { borderRightWidth: SIDE, borderRightColor: GREY },
});

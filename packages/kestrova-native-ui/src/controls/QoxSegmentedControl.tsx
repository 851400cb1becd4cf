import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { palette } from '../theme/palette';
import { Tab, type TabsProps } from './Tab';

type QoxSegmentedControlProps<Value> = TabsProps<Value> & {
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A row of underlined choices. The selection is the caller's `value`. */
export const QoxSegmentedControl = <Value extends string | number>({
  items,
  value: selected,
  onSelect,
  style,
  buttonStyle,
  textStyle,
}: QoxSegmentedControlProps<Value>) => (
  <View role="tablist" style={[styles.row, style]}>
    {items.map(({ label, value }) => (
      <Tab
        key={value}
        label={label}
        isSelected={value === selected}
        onPress={() => onSelect(value)}
        style={[styles.tab, buttonStyle, value === selected && styles.selected]}
        textStyle={[styles.text, textStyle, value === selected && styles.selectedText]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -2 },
  tab: { marginHorizontal: 2, paddingHorizontal: 8, paddingVertical: 4 },
  text: { color: palette.segmentedControlTextColor },
  selected: { borderBottomWidth: 4, borderColor: palette.primaryColor },
  selectedText: { color: palette.primaryColor, fontWeight: 'bold' },
});

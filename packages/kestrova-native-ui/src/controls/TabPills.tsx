import { StyleSheet } from 'react-native';
import { ResponsiveView } from '../layout/responsive';
import { palette } from '../theme/palette';
import { Tab, type TabsProps } from './Tab';

/** A second row of tabs, below those of the screen. The selection is the caller's `value`. */
export const TabPills = <Value extends string | number>({
  items,
  value: selected,
  onSelect,
}: TabsProps<Value>) => (
  <ResponsiveView role="tablist" style={styles.bar}>
    {items.map(({ label, value }) => (
      <Tab
        key={value}
        label={label}
        isSelected={value === selected}
        onPress={() => onSelect(value)}
        style={[styles.pill, value === selected && styles.selected]}
        textStyle={[styles.text, value === selected && styles.selectedText]}
      />
    ))}
  </ResponsiveView>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    maxWidth: '100%',
    gap: 14,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: palette.secondaryBgColor,
    borderBottomWidth: 1,
    borderColor: palette.separatorColor,
  },
  pill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: palette.background,
  },
  selected: { backgroundColor: `${palette.primaryColor}1a` },
  text: { fontSize: 14, color: palette.highlightedTextColor },
  selectedText: { color: palette.primaryColor },
});

import { Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type ChipsProps<Value> = {
  /** Names the choice, for those who can't see what stands above it. */
  'aria-label'?: string;
  items: readonly { label: string; value: Value }[];
  value?: Value;
  onSelect: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

/** A choice among a few, all of them in sight. */
export function Chips<Value extends string>({
  items,
  value: selected,
  onSelect,
  style,
  ...props
}: ChipsProps<Value>) {
  const { palette } = useTheme();
  return (
    <View role="radiogroup" {...props} style={[styles.row, style]}>
      {items.map(({ label, value }) => {
        const isSelected = value === selected;
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(value)}
            style={[
              styles.chip,
              { borderColor: isSelected ? palette.primaryColor : palette.borderColor },
              isSelected && { backgroundColor: `${palette.primaryColor}14` },
            ]}
          >
            <Text tone={isSelected ? 'accent' : 'plain'}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexGrow: 1,
    flexBasis: '40%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
  },
});

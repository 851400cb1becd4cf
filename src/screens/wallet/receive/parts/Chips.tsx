import { useTheme } from 'kestrova-native-ui';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Text } from 'kestrova-native-ui';

type ChipsProps = {
  items: readonly { label: string; value: string }[];
  value: string;
  onSelect: (value: string) => void;
};

/** The networks to choose from; those that find no room can be scrolled to. */
export function Chips({ items, value: selected, onSelect }: ChipsProps) {
  const { palette } = useTheme();
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, gap: 8, padding: 16, paddingBottom: 0 },
  chip: {
    flexGrow: 1,
    minWidth: 100,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    outlineOffset: -2,
  },
});

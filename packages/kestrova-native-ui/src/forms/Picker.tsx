import { useRef, useState } from 'react';
import { FlatList, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { Sheet } from '../feedback/Sheet';
import { palette } from '../theme/palette';
import { SelectField } from './SelectField';

export type Choice<Value> = { label: string; value: Value };

export type PickerProps<Value extends string | number> = {
  items: readonly Choice<Value>[];
  value?: Value | '';
  onValueChange: (value: Value | '') => void;
  /** Shown while nothing is chosen, and the first choice in the list, which takes the choice back. */
  placeholder?: string;
  /** Names the field and its list; without it the placeholder does. */
  'aria-label'?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A field that shows what is chosen and opens the list of choices in a sheet. */
export function Picker<Value extends string | number>({
  items,
  value,
  onValueChange,
  placeholder,
  'aria-label': name = placeholder,
  ...field
}: PickerProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const chosen = items.find((item) => item.value === value);
  return (
    <>
      <SelectField
        {...field}
        role="combobox"
        aria-expanded={isOpen}
        aria-label={name}
        text={chosen?.label}
        placeholder={placeholder}
        onPress={() => setIsOpen(true)}
      />
      <Sheet isList isOpen={isOpen} onClose={() => setIsOpen(false)} title={name}>
        <Choices
          items={placeholder ? [{ label: placeholder, value: '' }, ...items] : items}
          value={value ?? ''}
          label={name}
          onChoose={(next) => {
            setIsOpen(false);
            onValueChange(next);
          }}
        />
      </Sheet>
    </>
  );
}

type ChoicesProps<Value> = {
  items: readonly Choice<Value>[];
  value: Value;
  label?: string;
  onChoose: (value: Value) => void;
};

function Choices<Value extends string | number>({
  items,
  value,
  label,
  onChoose,
}: ChoicesProps<Value>) {
  const chosen = items.findIndex((item) => item.value === value);
  const list = useRef<FlatList<Choice<Value>>>(null);
  const hasStarted = useRef(false);

  /** Once: a window that is made narrower gives the list a new size, too. */
  function startAtChosen() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    list.current?.scrollToIndex({ index: Math.max(chosen, 0), animated: false });
  }

  return (
    <FlatList
      ref={list}
      role="radiogroup"
      aria-label={label}
      data={items}
      keyExtractor={(item) => String(item.value)}
      getItemLayout={(_items, index) => ({ length: ROW, offset: ROW * index, index })}
      // The chosen row has to be among them: a browser puts the focus there.
      initialNumToRender={Math.max(20, chosen + 1)}
      // With an initial index, the rows above it wait for the list to scroll. On Android a short one never does.
      onContentSizeChange={startAtChosen}
      renderItem={({ item, index }) => (
        <Touchable
          role="radio"
          aria-checked={index === chosen}
          onPress={() => onChoose(item.value)}
          style={styles.choice}
        >
          <Text
            numberOfLines={1}
            tone={index === chosen ? 'accent' : 'strong'}
            style={styles.choiceText}
          >
            {item.label}
          </Text>
        </Touchable>
      )}
    />
  );
}

const ROW = 48;

const styles = StyleSheet.create({
  choice: {
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.separatorColor,
    // The sign of the focus lies inside, because the sheet cuts off what goes beyond it.
    outlineOffset: -2,
  },
  choiceText: { fontSize: 16 },
});

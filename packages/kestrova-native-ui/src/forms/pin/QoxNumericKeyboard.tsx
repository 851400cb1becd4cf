import { StyleSheet, Text, View, type ColorValue } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { Touchable } from '../../controls/Touchable';
import { useTranslate } from '../../setup';
import { useTypedKeys } from './useTypedKeys';

const DIGITS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

const LAST_ROWS = {
  clear: ['clear', '0', 'delete'],
  cancel: ['cancel', '0', 'delete'],
  decimal: ['0', '.', 'delete'],
};

type QoxNumericKeyboardProps = {
  inputType: keyof typeof LAST_ROWS;
  textColor?: ColorValue;
  /** It fills the height that it finds, up to this. */
  maxHeight?: number;
  /** Gets a digit, or the name of another key. */
  onTextInput: (key: string) => void;
};

export function QoxNumericKeyboard({
  inputType,
  maxHeight,
  textColor,
  onTextInput,
}: QoxNumericKeyboardProps) {
  const rows = [...DIGITS, LAST_ROWS[inputType]];
  useTypedKeys(rows.flat(), onTextInput);
  return (
    <View style={[styles.keyboard, { maxHeight }]}>
      {rows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((key) => (
            <Key key={key} name={key} color={textColor} onPress={() => onTextInput(key)} />
          ))}
        </View>
      ))}
    </View>
  );
}

function Key({ name, color, onPress }: { name: string; color?: ColorValue; onPress: () => void }) {
  const translate = useTranslate();
  const isWord = name.length > 1;
  const label = isWord ? translate(`common:${name}`) : name;
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.key}>
      {name === 'delete' ? (
        <SvgIcon name="icon-keypad-delete" color={color} />
      ) : (
        <Text
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.text, isWord && styles.small, { color }]}
        >
          {label.toUpperCase()}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  keyboard: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: 'Roboto-Medium', fontSize: 25 },
  small: { fontSize: 13 },
});

import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from './Touchable';

export type TabsProps<Value> = {
  items: readonly { label: string; value: Value }[];
  value?: Value;
  onSelect: (value: Value) => void;
};

type TabProps = {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

export const Tab = ({ label, isSelected, onPress, style, textStyle }: TabProps) => (
  <Touchable role="tab" aria-selected={isSelected} onPress={onPress} style={[styles.tab, style]}>
    <Text allowFontScaling={false} numberOfLines={1} style={textStyle}>
      {label}
    </Text>
  </Touchable>
);

// The sign of the focus lies inside, because bars cut off what goes beyond them.
const styles = StyleSheet.create({ tab: { outlineOffset: -2 } });

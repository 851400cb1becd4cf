import type { ReactNode } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

const RIPPLE = { color: 'rgba(0, 0, 0, 0.1)' };

const styles = StyleSheet.create({ pressed: Platform.OS === 'android' ? {} : { opacity: 0.5 } });

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A row that can be pressed when it has something to do, and is a plain view otherwise. */
export function Touchable({ onPress, disabled, style, ...props }: TouchableProps) {
  if (!onPress) return <View {...props} style={style} />;
  return (
    <Pressable
      role="button"
      {...props}
      disabled={disabled}
      onPress={onPress}
      android_ripple={RIPPLE}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

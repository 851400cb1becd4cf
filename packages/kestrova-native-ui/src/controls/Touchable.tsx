import type { ReactNode, Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type HostInstance,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

const RIPPLE = { color: 'rgba(0, 0, 0, 0.1)' };

const styles = StyleSheet.create({ pressed: Platform.OS === 'android' ? {} : { opacity: 0.5 } });

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Can be pressed when it has something to do, and is a plain view otherwise. */
export function Touchable({ onPress, disabled, style, ...props }: TouchableProps) {
  if (!onPress) return <View {...props} style={style} />;
  return (
    <Pressable
      role="button"
      android_ripple={RIPPLE}
      {...props}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

import { StyleSheet, type ColorValue } from 'react-native';
import type { IconName } from '../icons/registry';
import { SvgIcon } from '../icons/SvgIcon';
import { Touchable, type TouchableProps } from './Touchable';

type IconButtonProps = Omit<TouchableProps, 'children'> & {
  name: IconName;
  /** What it does, for those who can't see the icon. */
  'aria-label': string;
  size?: number;
  color?: ColorValue;
};

const RIPPLE = { color: 'rgba(0, 0, 0, 0.1)', borderless: true };

/**
 * An icon to press. A finger finds more room than the icon takes; this lies inside of the button, because browsers know
 * no `hitSlop`.
 */
export const IconButton = ({ name, size, color, style, ...props }: IconButtonProps) => (
  <Touchable android_ripple={RIPPLE} {...props} style={[styles.button, style]}>
    <SvgIcon name={name} size={size} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { margin: -10, padding: 10 } });

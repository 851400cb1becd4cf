import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '../controls/Touchable';
import { SvgIcon } from '../icons/SvgIcon';
import { useVariant } from '../theme/theme';

/** The look of header buttons where they stand: on the coloured bar, or in the header row of a wide page. */
export const HeaderVariant = createContext<'default' | 'desktopDefault'>('default');

const useLook = () =>
  useVariant('HeaderButtons', use(HeaderVariant)).props as { iconSize: number; color: string };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Room for a finger, which takes none in the header.
  button: { marginVertical: -12, paddingVertical: 12, paddingHorizontal: 11 },
  title: { fontSize: 17 },
});

type HeaderButtonProps = Omit<TouchableProps, 'style'> & { buttonStyle?: StyleProp<ViewStyle> };

const HeaderButton = ({ buttonStyle, ...props }: HeaderButtonProps) => (
  <Touchable {...props} style={[styles.button, buttonStyle]} />
);

type HeaderIconProps = HeaderButtonProps & {
  name: string;
  /** What the button does, for those who can't see its icon. */
  'aria-label': string;
  size?: number;
  color?: string;
};

export function HeaderIcon({ name, size, color, ...props }: HeaderIconProps) {
  const look = useLook();
  return (
    <HeaderButton {...props}>
      <SvgIcon name={name} size={size ?? look.iconSize} color={color ?? look.color} />
    </HeaderButton>
  );
}

const HeaderTextButton = ({ title, ...props }: HeaderButtonProps & { title: string }) => (
  <HeaderButton {...props}>
    <Text numberOfLines={1} style={[styles.title, { color: useLook().color }]}>
      {title}
    </Text>
  </HeaderButton>
);

/** The buttons at one side of a header: `HeaderIcon`s, or an `Item` for a button with a text. */
export const HeaderButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

HeaderButtons.Item = HeaderTextButton;

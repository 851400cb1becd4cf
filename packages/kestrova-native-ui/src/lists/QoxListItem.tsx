import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/theme';
import { Accessory } from './Accessory';
import { ItemTexts, type ItemTextsProps } from './ItemTexts';
import { Touchable, type TouchableProps } from '../controls/Touchable';

type QoxListItemProps = ItemTextsProps &
  TouchableProps & {
    iconView?: ReactNode;
    iconViewStyle?: StyleProp<ViewStyle>;
    accessoryType?: 'none' | 'disclosureIndicator' | 'checkmark' | 'custom';
    accessoryView?: ReactNode;
    accessoryColor?: string;
    /** False makes a plain row, without a press and without its accessory. */
    allowsSelection?: boolean;
  };

const styles = StyleSheet.create({
  // The sign of the focus lies inside, because lists cut off what goes beyond them.
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, outlineOffset: -2 },
  icon: { marginRight: 16 },
  disabled: { opacity: 0.3 },
  content: { flex: 1 },
  accessory: { marginLeft: 16 },
});

// Lists on Android have no sign for rows that open something.
const HIDDEN_ACCESSORY = Platform.OS === 'android' ? 'disclosureIndicator' : 'none';

/** Says what the sign does; browsers keep `aria-selected` to lists of options. */
const CHOSEN = Platform.OS === 'web' ? { 'aria-current': true } : { 'aria-selected': true };

/** A row of a list. Children take the place of its texts. */
export function QoxListItem({
  iconView,
  iconViewStyle,
  accessoryType = 'none',
  accessoryView,
  accessoryColor,
  allowsSelection = true,
  onPress,
  style,
  children,
  ...props
}: QoxListItemProps) {
  const { palette } = useTheme();
  const isChosen = accessoryType === 'checkmark';
  const hasAccessory =
    allowsSelection && accessoryType !== 'none' && accessoryType !== HIDDEN_ACCESSORY;
  return (
    <Touchable
      {...(isChosen && CHOSEN)}
      {...props}
      onPress={allowsSelection ? onPress : undefined}
      style={[styles.row, { backgroundColor: palette.secondaryBgColor }, style]}
    >
      {iconView && (
        <View style={[styles.icon, props.disabled && styles.disabled, iconViewStyle]}>
          {iconView}
        </View>
      )}
      <View style={styles.content}>{children ?? <ItemTexts {...props} />}</View>
      {hasAccessory && (
        <View style={styles.accessory}>
          {accessoryType === 'custom' ? (
            accessoryView
          ) : (
            <Accessory type={accessoryType} color={accessoryColor} />
          )}
        </View>
      )}
    </Touchable>
  );
}

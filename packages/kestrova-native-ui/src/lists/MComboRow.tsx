import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IconButton } from '../controls/IconButton';
import { Text } from '../controls/Text';
import { Touchable, type TouchableProps } from '../controls/Touchable';
import type { IconName } from '../icons/registry';
import { SvgIcon } from '../icons/SvgIcon';
import { useTheme } from '../theme/theme';
import { Accessory } from './Accessory';

type LabelProps = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Gives the label a help icon to press. */
  onLabelPress?: () => void;
  /** A note under the label. */
  tip?: string;
  tipView?: ReactNode;
  leftContainerStyle?: StyleProp<ViewStyle>;
};

type ValueProps = {
  value?: string | number | null;
  valueStyle?: StyleProp<TextStyle>;
  valueView?: ReactNode;
  /** A pill under the value. */
  tag?: string;
  rightContainerStyle?: StyleProp<ViewStyle>;
};

type MComboRowProps = Omit<TouchableProps, 'children'> &
  LabelProps &
  ValueProps & {
    icon?: IconName;
    iconView?: ReactNode;
    /** Stands under the label and the value. */
    customView?: ReactNode;
    accessoryType?: 'disclosureIndicator' | 'checkmark' | 'copy';
    checked?: boolean;
  };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  icon: { marginRight: 16 },
  middle: { flex: 1 },
  columns: { flexDirection: 'row', alignItems: 'center' },
  taggedColumns: { alignItems: 'stretch' },
  left: { flex: 1, justifyContent: 'space-between' },
  besideValue: { flexGrow: 0, flexBasis: 'auto', flexShrink: 0, maxWidth: '60%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  labelText: { fontSize: 16, flexShrink: 1 },
  tip: { marginTop: 6 },
  right: { flex: 1, paddingLeft: 8 },
  value: { textAlign: 'right' },
  tag: {
    alignSelf: 'flex-end',
    marginTop: 6,
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 185, 118, 0.08)',
  },
  tagText: { fontSize: 11, fontWeight: 'bold' },
  accessory: { marginLeft: 8 },
  unchecked: { opacity: 0 },
});

function LabelColumn({
  label,
  labelStyle,
  onLabelPress,
  tip,
  tipView,
  leftContainerStyle,
  hasValue,
}: LabelProps & { hasValue: boolean }) {
  const { palette } = useTheme();
  return (
    <View style={[styles.left, hasValue && styles.besideValue, leftContainerStyle]}>
      {!!label && (
        <View style={styles.label}>
          <Text style={[styles.labelText, labelStyle]}>{label}</Text>
          {onLabelPress && (
            <IconButton
              name="ios-help-circle-outline"
              size={16}
              color={palette.textColor}
              aria-label={label}
              onPress={onLabelPress}
            />
          )}
        </View>
      )}
      {tipView ??
        (!!tip && (
          <Text size="small" tone="quiet" style={styles.tip}>
            {tip}
          </Text>
        ))}
    </View>
  );
}

function ValueColumn({ value, valueStyle, valueView, tag, rightContainerStyle }: ValueProps) {
  return (
    <View style={[styles.right, rightContainerStyle]}>
      {valueView ??
        (!!value && (
          <Text tone="strong" bold style={[styles.value, valueStyle]}>
            {value}
          </Text>
        ))}
      {!!tag && (
        <View style={styles.tag}>
          <Text tone="success" style={styles.tagText}>
            {tag}
          </Text>
        </View>
      )}
    </View>
  );
}

/** A label and its value, as on detail and confirmation screens. */
export function MComboRow({
  icon,
  iconView,
  customView,
  accessoryType,
  checked = false,
  style,
  ...props
}: MComboRowProps) {
  const { palette } = useTheme();
  const isChoice = accessoryType === 'checkmark';
  const hasValue = !!(props.value || props.valueView || props.tag);
  return (
    <Touchable
      {...(isChoice && { role: 'radio', 'aria-checked': checked })}
      {...props}
      style={[styles.row, style]}
    >
      {(icon || iconView) && (
        <View style={styles.icon}>
          {iconView}
          {icon && <SvgIcon name={icon} />}
        </View>
      )}
      <View style={styles.middle}>
        <View style={[styles.columns, !!props.tag && styles.taggedColumns]}>
          <LabelColumn {...props} hasValue={hasValue} />
          {hasValue && <ValueColumn {...props} />}
        </View>
        {customView}
      </View>
      {accessoryType && (
        // An unchecked row keeps the place of its sign, so that nothing moves when it is chosen.
        <View style={[styles.accessory, isChoice && !checked && styles.unchecked]}>
          <Accessory type={accessoryType} color={isChoice ? palette.primaryColor : undefined} />
        </View>
      )}
    </Touchable>
  );
}

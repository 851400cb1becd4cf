import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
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

const HELP_SIZE = 16;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  icon: { marginRight: 16 },
  middle: { flex: 1 },
  columns: { flexDirection: 'row', alignItems: 'center' },
  taggedColumns: { alignItems: 'stretch' },
  // Not `flex: 1`: with that, phones take a later `flexBasis: 'auto'` for 0, and the text gets no width.
  left: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'space-between' },
  besideValue: { flexGrow: 0, flexBasis: 'auto', flexShrink: 0, maxWidth: '60%' },
  label: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  labelText: { fontSize: 16, flexShrink: 1 },
  helpRoom: { width: HELP_SIZE },
  help: {
    position: 'absolute',
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  tip: { marginTop: 6 },
  right: { flexGrow: 1, flexShrink: 1, flexBasis: 0, paddingLeft: 8 },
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
  unseen: { opacity: 0 },
});

type LabelColumnProps = Omit<LabelProps, 'onLabelPress'> & {
  hasValue: boolean;
  help: ReactNode;
  onLabelLayout?: (event: LayoutChangeEvent) => void;
};

function LabelColumn({
  label,
  labelStyle,
  help,
  onLabelLayout,
  tip,
  tipView,
  leftContainerStyle,
  hasValue,
}: LabelColumnProps) {
  return (
    <View style={[styles.left, hasValue && styles.besideValue, leftContainerStyle]}>
      {!!label && (
        <View style={styles.label} onLayout={onLabelLayout}>
          <Text style={[styles.labelText, labelStyle]}>{label}</Text>
          {help}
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
  onLabelPress,
  style,
  ...props
}: MComboRowProps) {
  const { palette } = useTheme();
  const [middle, setMiddle] = useState<LayoutRectangle>();
  const [line, setLine] = useState<LayoutRectangle>();
  const isChoice = accessoryType === 'checkmark';
  const hasValue = !!(props.value || props.valueView || props.tag);
  const help = !!props.label && onLabelPress && (
    <IconButton
      name="ios-help-circle-outline"
      size={HELP_SIZE}
      color={palette.textColor}
      aria-label={props.label}
      onPress={onLabelPress}
    />
  );
  // A button has no other one inside: over a row that is one the help lies where the label leaves room for it.
  const isOver = !!help && !!props.onPress;
  const row = (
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
      <View
        style={styles.middle}
        onLayout={isOver ? (event) => setMiddle(event.nativeEvent.layout) : undefined}
      >
        <View style={[styles.columns, !!props.tag && styles.taggedColumns]}>
          <LabelColumn
            {...props}
            hasValue={hasValue}
            help={isOver ? <View style={styles.helpRoom} /> : help}
            onLabelLayout={isOver ? (event) => setLine(event.nativeEvent.layout) : undefined}
          />
          {hasValue && <ValueColumn {...props} />}
        </View>
        {customView}
      </View>
      {accessoryType && (
        // An unchecked row keeps the place of its sign, so that nothing moves when it is chosen.
        <View style={[styles.accessory, isChoice && !checked && styles.unseen]}>
          <Accessory type={accessoryType} color={isChoice ? palette.primaryColor : undefined} />
        </View>
      )}
    </Touchable>
  );
  if (!isOver) return row;
  const place = { left: middle?.x, top: middle?.y, width: line?.width, height: line?.height };
  return (
    <View>
      {row}
      <View style={[styles.help, line ? place : styles.unseen]}>{help}</View>
    </View>
  );
}

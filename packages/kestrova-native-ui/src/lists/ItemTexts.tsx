import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../controls/Text';
import { Toggle } from '../controls/Toggle';
import { useTheme } from '../theme/theme';

export type ItemTextsProps = {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Draws the text in place of the row, given the style that the row would use. */
  renderText?: (row: { textStyle: StyleProp<TextStyle> }) => ReactNode;
  detailText?: string;
  detailTextStyle?: StyleProp<TextStyle>;
  renderDetailText?: () => ReactNode;
  /** Stands at the right; true and false are a switch. */
  value?: string | number | boolean | null;
  valueStyle?: StyleProp<TextStyle>;
  onValueChange?: (value: boolean) => void;
  /** The text of a button stands in the middle. */
  itemType?: 'button';
  disabled?: boolean | null;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 16, paddingVertical: 12 },
  titleOverDetail: { paddingBottom: 0 },
  button: { textAlign: 'center' },
  detail: { paddingTop: 4, paddingBottom: 12 },
  value: {
    flexShrink: 1,
    // A long value leaves room for what it belongs to.
    maxWidth: '55%',
    fontSize: 16,
    paddingVertical: 12,
    marginLeft: 16,
    textAlign: 'right',
  },
  switch: { marginLeft: 16 },
  disabled: { opacity: 0.6 },
});

export function ItemTexts({ text, value, detailText, disabled, ...props }: ItemTextsProps) {
  const { palette } = useTheme();
  const dimmed = disabled && styles.disabled;
  const textStyle = [
    styles.title,
    { color: palette.textColor },
    !!detailText && styles.titleOverDetail,
    props.itemType && styles.button,
    dimmed,
    props.textStyle,
  ];
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {props.renderText?.({ textStyle }) ?? <Text style={textStyle}>{text}</Text>}
        {!!detailText && (
          <Text size="small" style={[styles.detail, dimmed, props.detailTextStyle]}>
            {detailText}
          </Text>
        )}
        {props.renderDetailText?.()}
      </View>
      {typeof value === 'boolean' ? (
        <Toggle
          aria-label={text}
          value={value}
          onValueChange={props.onValueChange}
          disabled={!!disabled}
          style={[styles.switch, dimmed]}
        />
      ) : (
        value !== undefined &&
        value !== null &&
        value !== '' && (
          <Text tone="strong" style={[styles.value, dimmed, props.valueStyle]}>
            {value}
          </Text>
        )
      )}
    </View>
  );
}

import { useId, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Platform, View } from 'react-native';
import { ErrorHint } from '../controls/ErrorHint';
import { Text } from '../controls/Text';

export type FieldProps = {
  label?: string;
  /** What is wrong, for as long as it is. */
  errorMessage?: string;
  errorMsgTestID?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** What ties a control to the label and the error of its field. */
type Ties = {
  'aria-label'?: string;
  'aria-describedby'?: string;
  'aria-invalid': boolean;
  /** Phones know no `aria-describedby`, browsers no hint. */
  accessibilityHint?: string;
};

/** The frame that all fields of a form share: the label, the control and, under it, what is wrong. */
export function Field({
  label,
  errorMessage,
  errorMsgTestID,
  style,
  labelStyle,
  children,
}: FieldProps & { children: (ties: Ties) => ReactNode }) {
  const errorId = useId();
  return (
    <View style={style}>
      {!!label && (
        <Text size="small" style={labelStyle}>
          {label}
        </Text>
      )}
      {children({
        'aria-label': label,
        'aria-describedby': errorMessage && errorId,
        'aria-invalid': !!errorMessage,
        // A browser's own field would take it for an attribute.
        ...(Platform.OS !== 'web' && { accessibilityHint: errorMessage }),
      })}
      <ErrorHint id={errorId} testID={errorMsgTestID}>
        {errorMessage}
      </ErrorHint>
    </View>
  );
}

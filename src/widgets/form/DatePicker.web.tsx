import { Field, useTheme } from 'kestrova-native-ui';
import { useLayoutEffect, useRef, type ChangeEvent } from 'react';
import type { DatePickerProps } from '@/widgets/form/DatePicker';

/** The browser's own date field: it can be typed into, and speaks the reader's language. */
export function DatePicker({
  label,
  value,
  onChange,
  minimumDate,
  maximumDate,
  disabled,
  errorMessage,
}: DatePickerProps) {
  const { palette } = useTheme();
  const input = useRef<HTMLInputElement>(null);
  // The field keeps what is being typed, which is no date yet; one that was set from outside takes its place.
  useLayoutEffect(() => {
    if (value && input.current && input.current.value !== value) input.current.value = value;
  }, [value]);
  // A year that is still being typed is a date, too: of the first century. One that is too late is meant as it stands.
  const report = ({ target }: ChangeEvent<HTMLInputElement>) =>
    onChange(target.validity.rangeUnderflow ? '' : target.value);
  return (
    <Field label={label} errorMessage={errorMessage}>
      {(ties) => (
        <input
          {...ties}
          ref={input}
          type="date"
          defaultValue={value}
          min={minimumDate}
          max={maximumDate}
          disabled={disabled}
          onChange={report}
          style={{
            height: 40,
            padding: 0,
            border: 'none',
            borderBottom: `1px solid ${palette.borderColor}`,
            borderRadius: 0,
            background: 'transparent',
            color: palette.highlightedTextColor,
            font: '16px Roboto, system-ui, sans-serif',
          }}
        />
      )}
    </Field>
  );
}

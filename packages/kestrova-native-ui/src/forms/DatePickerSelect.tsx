import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { ERROR_COLOR } from '../theme/palette';
import { getLastDateInMonth, range, TW_YEAR_OFFSET } from './dates';
import { Field } from './Field';
import { Picker } from './Picker';

type ChosenDate = { year?: number; month?: number; day?: number };

type DatePickerSelectProps = {
  label?: string;
  startYear?: number;
  endYear?: number;
  /** Shows, takes and reports years of Taiwan's calendar; `startYear` and `endYear` stay Gregorian. */
  showROCYear?: boolean;
  defaultYear?: number;
  defaultMonth?: number;
  defaultDay?: number;
  yearPlaceholder?: string;
  monthPlaceholder?: string;
  dayPlaceholder?: string;
  /** Gets the date once all three are chosen, otherwise an empty record; also when first shown. */
  onChange: (date: ChosenDate) => void;
  errorMessage?: string;
  disabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
};

const THIS_YEAR = new Date().getFullYear();

const toItems = (numbers: number[], offset = 0) =>
  numbers.map((value) => ({ label: String(value - offset), value }));

export function DatePickerSelect({
  label,
  startYear = 1,
  endYear = THIS_YEAR,
  showROCYear,
  defaultYear,
  defaultMonth,
  defaultDay,
  yearPlaceholder,
  monthPlaceholder,
  dayPlaceholder,
  onChange,
  errorMessage,
  disabled,
  inputStyle,
}: DatePickerSelectProps) {
  const offset = showROCYear ? TW_YEAR_OFFSET : 0;
  const [year, setYear] = useState(defaultYear && defaultYear + offset);
  const [month, setMonth] = useState(defaultMonth);
  const [day, setDay] = useState(defaultDay);
  const lastDay = getLastDateInMonth(year, month);

  const report = useEffectEvent(() => {
    // A day that the newly chosen month doesn't have counts as not chosen.
    const isComplete = year && month && day && day <= lastDay;
    onChange(isComplete ? { year: year - offset, month, day } : {});
  });
  useEffect(() => report(), [year, month, day]);

  const fields = [
    {
      placeholder: yearPlaceholder,
      value: year,
      set: setYear,
      items: toItems(range(endYear, startYear, -1), offset),
    },
    { placeholder: monthPlaceholder, value: month, set: setMonth, items: toItems(range(1, 12)) },
    { placeholder: dayPlaceholder, value: day, set: setDay, items: toItems(range(1, lastDay)) },
  ];
  return (
    <Field label={label} errorMessage={errorMessage} style={disabled && styles.disabled}>
      {({ 'aria-label': name, ...ties }) => (
        <View role="group" aria-label={name} style={styles.row}>
          {fields.map(({ set, ...field }, index) => (
            <Picker
              key={index}
              {...ties}
              {...field}
              disabled={disabled}
              onValueChange={(value) => set(value || undefined)}
              style={[styles.field, !!errorMessage && styles.wrong]}
              textStyle={inputStyle}
            />
          ))}
        </View>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.65 },
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  wrong: { borderColor: ERROR_COLOR },
});

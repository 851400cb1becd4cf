import DateTimePicker from '@react-native-community/datetimepicker';
import { formatTime, INITIAL_DATE, QoxButton, Selector, Sheet } from 'kestrova-native-ui';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { currentLanguage, useTranslate } from '@/services/i18n';

export type DatePickerProps = {
  label: string;
  /** As in 2026-01-31; empty while no date is chosen. */
  value: string;
  onChange: (date: string) => void;
  /** Where the choice begins while there is no date. */
  initialDate?: string;
  minimumDate?: string;
  maximumDate?: string;
  disabled?: boolean;
  errorMessage?: string;
};

const IS_ANDROID = Platform.OS === 'android';

/** Midnight where the phone is; without a time it would be that of Greenwich, and another day. */
const toDate = (text: string) => new Date(`${text}T00:00`);

/** A date out of the platform's own wheels: a dialog on Android, which closes itself, a sheet on iOS. */
export function DatePicker({
  label,
  value,
  onChange,
  initialDate = INITIAL_DATE,
  minimumDate,
  maximumDate,
  ...field
}: DatePickerProps) {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const shown = value || initialDate;

  function choose(date: string) {
    setIsOpen(false);
    onChange(date);
  }
  const wheels = (
    <DateTimePicker
      mode="date"
      display="spinner"
      themeVariant="light"
      textColor="#000"
      locale={currentLanguage()}
      value={toDate(shown)}
      minimumDate={minimumDate ? toDate(minimumDate) : undefined}
      maximumDate={maximumDate ? toDate(maximumDate) : undefined}
      onValueChange={(_event, date) => {
        const chosen = formatTime(date.getTime(), 'YYYY-MM-DD');
        if (IS_ANDROID) choose(chosen);
        else onChange(chosen);
      }}
      onDismiss={() => setIsOpen(false)}
    />
  );
  return (
    <>
      <Selector
        {...field}
        label={label}
        value={value}
        placeholder={label}
        onToggleSelector={() => setIsOpen(true)}
      />
      {IS_ANDROID ? (
        isOpen && wheels
      ) : (
        <Sheet isOpen={isOpen} onClose={() => setIsOpen(false)} title={label}>
          <View style={styles.sheet}>
            {wheels}
            <QoxButton title={t('done')} onPress={() => choose(shown)} />
          </View>
        </Sheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16, padding: 16 } });

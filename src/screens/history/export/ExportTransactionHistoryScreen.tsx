import { useNavigation } from '@react-navigation/native';
import { Field, QoxButton, Selector, showSnackBar, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorsToMessage } from '@/api/client/errors';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Chips } from '@/widgets/form/Chips';
import { DatePicker } from '@/widgets/form/DatePicker';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { exportHistory } from './operations';
import {
  moveEnd,
  periodError,
  periodOf,
  PRESET_NAMES,
  tomorrow,
  toSeconds,
  type Preset,
} from './period';

/** Nobody has records that are older. While a year is being typed it is: the field then has no date. */
const EARLIEST = '2000-01-01';

/** Shows whose address it is without telling it. */
const masked = (email: string) => email && `${email.slice(0, 2)}***${email.slice(5)}`;

/** Has the records of one coin sent to the member by mail. */
export function ExportTransactionHistoryScreen() {
  const t = useTranslate();
  const navigation = useNavigation();
  const { email } = useUserProfilesCache().data.user;
  const [currency, setCurrency] = useState<string>();
  const [preset, setPreset] = useState<Preset>();
  const [period, setPeriod] = useState({ start: '', end: '' });
  const error = periodError(period);

  function choose(chosen: Preset) {
    setPreset(chosen);
    setPeriod(periodOf(chosen));
  }
  function reset() {
    setCurrency(undefined);
    setPreset(undefined);
    setPeriod({ start: '', end: '' });
  }

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!currency) return;
    const { error: refusal } = await exportHistory('ExportTransactionHistoryScreen', {
      exportTransactionHistoryInput: { currency, ...toSeconds(period) },
    });
    if (refusal) showSnackBar(errorsToMessage(refusal), { status: 'error' });
    else showSnackBar(t('exportTransactionHistory:submitted'), { status: 'success' });
    // The member may have gone on to something else meanwhile.
    if (navigation.isFocused()) navigation.goBack();
  });

  const dates = (['start', 'end'] as const).map((which) => (
    <DatePicker
      key={which}
      label={t(which === 'start' ? 'exportTransactionHistory:from' : 'exportTransactionHistory:to')}
      value={period[which]}
      // Browsers let a later day be typed.
      onChange={(day) => setPeriod(moveEnd(period, which, day > tomorrow() ? '' : day))}
      minimumDate={EARLIEST}
      maximumDate={tomorrow()}
      errorMessage={error && t(error)}
    />
  ));
  return (
    <Screen kind="form">
      <Text>{t('exportTransactionHistory:description', { account: masked(email) })}</Text>
      <Selector
        label={t('exportTransactionHistory:coin')}
        value={currency && `${currency} (${t(`currency:${currency}`)})`}
        placeholder={t('exportTransactionHistory:coin_placeholder')}
        onToggleSelector={() =>
          NavigationService.navigate('CurrencySelection', {
            onCompleted: setCurrency,
          })
        }
      />
      <Field label={t('exportTransactionHistory:duration')} labelStyle={styles.aboveChips}>
        {({ 'aria-label': label }) => (
          <Chips
            aria-label={label}
            items={PRESET_NAMES.map((value) => ({
              value,
              label: t(`exportTransactionHistory:${value}`),
            }))}
            value={preset}
            onSelect={choose}
          />
        )}
      </Field>
      {preset === 'custom' && dates}
      <View style={styles.buttons}>
        <QoxButton
          outlined
          title={t('exportTransactionHistory:reset')}
          disabled={isSubmitting}
          onPress={reset}
          style={styles.button}
        />
        <QoxButton
          title={t('exportTransactionHistory:export')}
          disabled={isSubmitting || !currency || !period.start || !period.end || !!error}
          onPress={() => void submit()}
          style={styles.button}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  aboveChips: { marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});

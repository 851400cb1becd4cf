import { Alert, Text } from 'kestrova-native-ui';
import { FIAT_CURRENCY } from '@/api/currency';
import { LANGUAGE } from '@/api/profile/choices';
import { updateRecord, useRecord, type Records } from '@/api/records/records';
import { getIsAuth } from '@/api/records/session';
import { updatePushNotifications } from '@/device/push';
import { changeLanguage, deviceLanguage, translate, useTranslate } from '@/services/i18n';
import { OptionList } from '@/widgets/form/OptionList';
import { Screen } from '@/widgets/page/Screen';
import { updateLanguage } from './operations';

const FIATS = Object.values(FIAT_CURRENCY).map(({ value }) => ({ value, label: value }));

/** In which fiat prices and balances are shown. */
export function PreferenceFiatScreen() {
  const t = useTranslate();
  const { fiatCurrency } = useRecord('preference');
  return (
    <Screen kind="list">
      <OptionList
        header={<Text style={{ padding: 16 }}>{t('profile:currency_description')}</Text>}
        options={FIATS}
        chosen={fiatCurrency}
        onChoose={(value) => updateRecord('preference', { fiatCurrency: value })}
      />
    </Screen>
  );
}

type Choice = Records['preference']['language'];

const LANGUAGES = Object.keys(LANGUAGE) as Choice[];

async function choose(choice: Choice) {
  updateRecord('preference', { language: choice });
  const language = choice === 'default' ? deviceLanguage() : choice;
  // Without its texts, which it goes on asking for, the app stays as it is; the server can write in them all the same.
  await changeLanguage(language).catch(() => {});
  if (getIsAuth()) {
    void updateLanguage('', { languageInput: { language } }).then(({ error }) => {
      if (error) Alert.alert('', translate('error:please_retry'));
    });
  }
  // A device gets its pushes in the language in which it was registered.
  void updatePushNotifications({ force: true });
}

export function PreferenceLanguageScreen() {
  const t = useTranslate();
  const { language } = useRecord('preference');
  return (
    <Screen kind="list">
      <OptionList
        options={LANGUAGES.map((value) => ({
          value,
          label: value === 'default' ? t(LANGUAGE.default) : LANGUAGE[value],
        }))}
        chosen={language}
        onChoose={(choice) => void choose(choice)}
      />
    </Screen>
  );
}

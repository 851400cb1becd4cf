import { filterCountry, getCountries, type Country } from 'kestrova-native-ui';
import { useLanguage, useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { ChoiceList } from '../parts/ChoiceList';

/** A country for a nationality or a phone number. */
export function CountrySelectionScreen({
  route: { params = {} },
}: ScreenProps<'CountrySelection'>) {
  const t = useTranslate();
  const { titleKey = 'nationality', showDialCode, onCompleted } = params;
  // Where nobody lives, such as in the Antarctic, there is nobody to call.
  const countries = getCountries(useLanguage()).filter(({ note }) => note || !showDialCode);
  const toChoices = (found: readonly Country[]) =>
    found.map((country) => ({
      ...country,
      note: showDialCode ? `+${country.note}` : undefined,
    }));
  return (
    <ChoiceList
      title={t(`id_verification:${titleKey}`)}
      searchPlaceholder={t('id_verification:search_country')}
      choices={toChoices(countries)}
      find={(text) => toChoices(filterCountry(countries, text))}
      onChoose={(code) => onCompleted?.(code)}
    />
  );
}

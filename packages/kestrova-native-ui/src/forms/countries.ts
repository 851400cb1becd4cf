import { COUNTRY_TABLE } from './countryTable';

type Language = 'en' | 'zh-TW';

export type Country = {
  label: string;
  /** The ISO code. */
  value: string;
  /** The flag. */
  emoji: string;
  /** The dial code, without "+". */
  note: string;
};

const NAME: Record<Language, 2 | 3> = { en: 2, 'zh-TW': 3 };

const rows = new Map(COUNTRY_TABLE.map((row) => [row[0], row]));

/** The two letters as the symbols that make up a flag. */
export const getCountryFlag = (code: string) =>
  code.replace(/[A-Z]/g, (letter) => String.fromCodePoint(letter.charCodeAt(0) + 0x1f1a5));

export const getCountryDialCode = (code: string) => rows.get(code)?.[1] ?? '';

/** A code that isn't in the table stands for itself. */
export const getCountryName = (code: string, language: Language) =>
  rows.get(code)?.[NAME[language]] ?? code;

/** In the order of their names. */
export const getCountries = (language: Language): Country[] =>
  COUNTRY_TABLE.map(([code, dialCode]) => ({
    label: getCountryName(code, language),
    value: code,
    emoji: getCountryFlag(code),
    note: dialCode,
  })).sort((a, b) => a.label.localeCompare(b.label, language));

/** Those whose name in either language, code or dial code has the text in it. */
export function filterCountry(countries: readonly Country[], text: string) {
  const wanted = text.trim().replace(/^\+/, '').toLowerCase();
  return countries.filter(({ value }) =>
    rows.get(value)?.some((known) => known.toLowerCase().includes(wanted)),
  );
}

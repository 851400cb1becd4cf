import { filterCountry, getCountries, getCountryFlag, getCountryName } from './countries';

const find = (text: string) =>
  filterCountry(getCountries('zh-TW'), text).map((country) => country.value);

test('countries are found in either language, by their code and by their dial code', () => {
  expect(find(' taiw')).toEqual(['TW']);
  expect(find('台灣')).toEqual(['TW']);
  expect(find('+886')).toEqual(['TW']);
  expect(find('')).toHaveLength(249);
});

test('a country is shown with its flag and name', () => {
  expect(getCountryFlag('TW')).toBe('🇹🇼');
  expect(getCountryName('TW', 'zh-TW')).toBe('台灣');
  expect(getCountryName('??', 'en')).toBe('??');
});

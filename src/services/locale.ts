import { getLocales } from 'expo-localization';

/** The language that the device is set to. */
export const deviceLocale = () => getLocales()[0]?.languageTag;

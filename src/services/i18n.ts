import i18next from 'i18next';
import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { form } from '@/texts/en/form';
import type { TextKey } from '@/texts/texts';
import { deviceLocale } from './locale';

export type Language = 'en' | 'zh-TW';
export type Values = Record<string, string | number>;
export type Translate = (key: TextKey, values?: Values) => string;

/** Each language is a chunk of its own on the web: only the one that is read gets loaded. */
export const TREES = {
  en: () => import('@/texts/en'),
  'zh-TW': () => import('@/texts/zh-TW'),
};

/** Traditional Chinese in all its spellings is one language here; everything else reads English. */
export function getAcceptLanguage(locale: string): Language {
  const code = locale.toLowerCase();
  return code.startsWith('zh') && /hant|tw/.test(code) ? 'zh-TW' : 'en';
}

export const deviceLanguage = () => getAcceptLanguage(deviceLocale() ?? 'en');

export const currentLanguage = () => i18next.language as Language;

let wanted: Language;

const RETRY_AFTER = 2000;

/** Without its texts the app shows only their names: when they can't be loaded, it goes on trying. */
function loadTexts(language: Language) {
  const retry = () => {
    if (language === wanted) changeLanguage(language).catch(() => {});
  };
  return TREES[language]().catch((error: unknown) => {
    setTimeout(retry, RETRY_AFTER);
    throw error;
  });
}

export async function changeLanguage(language: Language) {
  wanted = language;
  const texts = await loadTexts(language);
  // The user may have chosen again while the texts were on their way.
  if (language !== wanted) return;
  for (const [namespace, resources] of Object.entries(texts)) {
    i18next.addResourceBundle(language, namespace, resources, false, false, { skipCopy: true });
  }
  // Browsers draw the same characters differently for each language, and screen readers speak by it.
  if (Platform.OS === 'web') document.documentElement.lang = language;
  await i18next.changeLanguage(language);
}

export function onLanguageChanged(listener: () => void) {
  i18next.on('languageChanged', listener);
  return () => i18next.off('languageChanged', listener);
}

void i18next.init({
  fallbackLng: 'en',
  defaultNS: 'common',
  // Some texts are empty on purpose.
  returnEmptyString: true,
  // The notice of the bot check is English for everybody.
  resources: { en: { form } },
});

/**
 * Whether there is a text for a key that was put together from a value. A value that is newer than the app has none, and
 * its key would stand on screen.
 */
export const hasText = (key: string): key is TextKey => i18next.exists(key);

/** A text as it stands in its tree, with the texts that it refers to in place and its values still open. */
export const readText = (key: string, language: string): string =>
  i18next
    .t(key, { lng: language, skipInterpolation: true })
    .replace(/\$t\((.+?)\)/g, (_, other: string) => readText(other, language));

/** Puts the values into a text. Whatever they hold, it is never read as a part of the text. */
export const fillText = (text: string, values: Values = {}) =>
  text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => String(values[name] ?? ''));

/** Reads the language that is current at the moment of the call; for code outside of screens. */
export const translate: Translate = (key, values) =>
  fillText(readText(key, i18next.language), values);

export const useLanguage = () => useSyncExternalStore(onLanguageChanged, currentLanguage);

let current = { language: '', translate };

function currentTranslate() {
  const { language } = i18next;
  if (current.language !== language) {
    current = {
      language,
      translate: (key, values) => fillText(readText(key, language), values),
    };
  }
  return current.translate;
}

/** The translate function of the current language; a change of language gives a new one. */
export const useTranslate = () => useSyncExternalStore(onLanguageChanged, currentTranslate);

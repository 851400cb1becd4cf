import { getLocales } from 'expo-localization';
import i18next from 'i18next';
import { useSyncExternalStore } from 'react';
import type { TextKey } from '@/app/texts/texts';

export type Language = 'en' | 'zh-TW';
export type Translate = (key: TextKey, values?: Record<string, string | number>) => string;

/** Each language is a chunk of its own on the web: only the one that is read gets loaded. */
const TREES = {
  en: () => import('@/app/texts/en'),
  'zh-TW': () => import('@/app/texts/zh-TW'),
};

/** Traditional Chinese in all its spellings is one language here; everything else reads English. */
export function getAcceptLanguage(locale: string): Language {
  const code = locale.toLowerCase();
  return code.startsWith('zh') && /hant|tw/.test(code) ? 'zh-TW' : 'en';
}

export const deviceLanguage = () => getAcceptLanguage(getLocales()[0]?.languageTag ?? 'en');

export const currentLanguage = () => i18next.language as Language;

export async function changeLanguage(language: Language) {
  const texts = await TREES[language]();
  for (const [namespace, resources] of Object.entries(texts)) {
    i18next.addResourceBundle(language, namespace, resources);
  }
  await i18next.changeLanguage(language);
}

export function onLanguageChanged(listener: () => void) {
  i18next.on('languageChanged', listener);
  return () => i18next.off('languageChanged', listener);
}

void i18next.init({
  fallbackLng: 'en',
  defaultNS: 'common',
  resources: {},
  // Texts are drawn as text, never as markup, so nothing needs escaping.
  interpolation: { escapeValue: false },
});

/** Reads the language that is current at the moment of the call; for code outside of screens. */
export const translate: Translate = (key, values) => i18next.t(key, { ...values });

let current = { language: '', translate };

function currentTranslate() {
  if (current.language !== i18next.language) {
    const fixed = i18next.getFixedT(i18next.language);
    current = {
      language: i18next.language,
      translate: (key, values) => fixed(key as string, { ...values }),
    };
  }
  return current.translate;
}

/** The translate function of the current language; a change of language gives a new one. */
export const useTranslate = () => useSyncExternalStore(onLanguageChanged, currentTranslate);

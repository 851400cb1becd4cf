import type * as native from './earlyTexts';
import { deviceLanguage, TREES, type Language } from './i18n';

/** The texts come while the app's own modules are read, which takes a slow phone half a second. */
export const requestTexts: typeof native.requestTexts = () => {
  try {
    const saved = /"language":"(en|zh-TW)"/.exec(localStorage.getItem('kestrova') ?? '')?.[1];
    // Whoever needs them asks again.
    TREES[(saved as Language) ?? deviceLanguage()]().catch(() => {});
  } catch {
    // A browser that stores nothing has chosen nothing either.
  }
};

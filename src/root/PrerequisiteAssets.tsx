import { useEffect, useState, type ReactNode } from 'react';
import { keepRecords, restoreRecords } from '@/api/records/persistence';
import { getRecord, subscribeToRecords } from '@/api/records/records';
import { syncIdentity } from '@/api/records/session';
import { startStream } from '@/api/stream/StreamProvider';
import { loadFonts } from './fonts';
import { captureError } from '@/services/errorReports';
import { changeLanguage, deviceLanguage, hasText, onLanguageChanged } from '@/services/i18n';

/** Shows the texts in the language that the user has chosen, here or in another tab. */
async function followLanguage() {
  let shown: string | undefined;
  async function follow() {
    const { language } = getRecord('preference');
    if (language === shown) return;
    shown = language;
    await changeLanguage(language === 'default' ? deviceLanguage() : language).catch(captureError);
  }
  subscribeToRecords(() => void follow());
  await follow();
  // They are asked for until they come. Before that, every button would show the name of its text.
  if (!hasText('common:ok')) {
    await new Promise<void>((resolve) => void onLanguageChanged(resolve));
  }
}

/** What the device remembers decides who is signed in and whether the app is locked: nothing shows before. */
async function restoreState() {
  await restoreRecords();
  keepRecords();
  startStream();
  syncIdentity();
}

/** Holds the app back until its state and its fonts are there. */
export function PrerequisiteAssets({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void Promise.all([
      // Whatever is wrong with what was kept, a visitor can still read.
      restoreState().catch(captureError).then(followLanguage),
      // Everything is readable without our fonts.
      loadFonts().catch(captureError),
    ]).then(() => setIsReady(true));
  }, []);
  return isReady && children;
}

import { useEffect, useState, type ReactNode } from 'react';
import { keepRecords, restoreRecords } from '@/api/records/persistence';
import { getRecord } from '@/api/records/records';
import { syncIdentity } from '@/api/records/session';
import { loadFonts } from './fonts';
import { captureError } from './services/errorReports';
import { changeLanguage, deviceLanguage } from './services/i18n';

/** What the device remembers decides who is signed in and whether the app is locked: nothing shows before. */
async function restoreState() {
  await restoreRecords();
  keepRecords();
  const { language } = getRecord('preference');
  await changeLanguage(language === 'default' ? deviceLanguage() : language);
  syncIdentity();
}

/** Holds the app back until its state and its fonts are there. */
export function PrerequisiteAssets({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void Promise.all([
      restoreState(),
      // Everything is readable without our fonts.
      loadFonts().catch(captureError),
    ]).then(() => setIsReady(true));
  }, []);
  return isReady && children;
}

import { IS_LOCAL } from '@/services/environment';
import { onLanguageChanged, translate } from '@/services/i18n';

function warn() {
  console.log(`%c${translate('selfXssWarning:title')}`, 'color: red; font: bold 48px sans-serif');
  console.log(`%c${translate('selfXssWarning:desc')}`, 'font: 18px sans-serif');
}

/** Tells whoever was talked into pasting code into the browser's console what that code would do. */
export function warnOfSelfXss() {
  // A developer's terminal shows whatever the page logs.
  if (IS_LOCAL) return undefined;
  warn();
  return onLanguageChanged(warn);
}

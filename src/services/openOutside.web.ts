import { isWebAddress } from './webAddress';

/**
 * Opens a web page in a new tab, which gets no hold of this one; with `isRedirect` in place of the app's own page, to
 * which the browser's way back would lead otherwise, and from there forward again.
 */
export async function openOutside(url: string, { isRedirect = false } = {}) {
  if (!isWebAddress(url)) return false;
  if (isRedirect) window.location.replace(url);
  else window.open(url, '_blank', 'noopener,noreferrer');
  return true;
}

import { isWebAddress } from './webAddress';

/** Opens a web page in a new tab, which gets no hold of this one; with `isRedirect` in this very tab. */
export async function openOutside(url: string, { isRedirect = false } = {}) {
  if (!isWebAddress(url)) return false;
  if (isRedirect) window.location.assign(url);
  else window.open(url, '_blank', 'noopener,noreferrer');
  return true;
}

import { Platform } from 'react-native';

/**
 * Numbers are set in the face made for their weight, of which the app brings two; a browser needs a fallback for signs
 * that they lack.
 */
export function numberFont(weight?: string | number) {
  const family = weight === 'bold' || Number(weight) >= 500 ? 'Roboto-Medium' : 'Roboto';
  return Platform.select({
    web: { fontFamily: `${family}, sans-serif` },
    default: { fontFamily: family, includeFontPadding: false },
  });
}

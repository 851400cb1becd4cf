import { Platform } from 'react-native';

const FAMILIES: Record<string, string> = { 500: 'Roboto-Medium', bold: 'Roboto-Bold' };

/** Numbers are set in the face made for their weight; a browser needs a fallback for signs that it lacks. */
export function numberFont(weight?: string | number) {
  const family = FAMILIES[weight ?? ''] ?? 'Roboto';
  return Platform.select({
    web: { fontFamily: `${family}, sans-serif` },
    default: { fontFamily: family, includeFontPadding: false },
  });
}

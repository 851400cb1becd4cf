import { Platform, StyleSheet } from 'react-native';

/** The columns of the wallet's list, which its headings and its rows share. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, width: 92 },
  wideName: { width: 140 },
  figures: { flex: 1, alignItems: 'flex-end' },
  /** Level with the sign of a row that opens something. */
  sign: { width: 8 },
  actions: {
    width: 208,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
});

/** Phones shrink a text that is too long for its column. Browsers can't, and would cut it off. */
export const fitted = Platform.OS !== 'web' && { numberOfLines: 1, adjustsFontSizeToFit: true };

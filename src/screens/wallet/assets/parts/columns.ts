import { Platform, StyleSheet } from 'react-native';

/** Phones shrink a text that is too long for its column. Browsers can't, and would cut it off. */
export const fitted = Platform.OS !== 'web' && { numberOfLines: 1, adjustsFontSizeToFit: true };

/** There, a long text widens its column instead, and columns that don't fit side by side go to the next line. */
const widens = Platform.OS === 'web' && ({ minWidth: 'auto' } as const);
const wraps = Platform.OS === 'web' && ({ flexWrap: 'wrap' } as const);

/** The longest codes may reach into the gap beside them: that leaves room for the amounts of the smallest phones. */
const NAME_WIDTH = Platform.OS === 'web' ? 82 : 92;

/** The columns of the wallet's list, which its headings and its rows share. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, width: NAME_WIDTH },
  wideName: { width: 140 },
  figures: { flex: 1, alignItems: 'flex-end', ...widens },
  /** All that a row shows, but for the sign that it opens something. */
  cells: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, ...wraps },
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

import type { Duration } from '@/api/records/records';

/** The ranges of the price chart, in order. */
export const DURATIONS = [
  { label: '1D', value: 'DAY' },
  { label: '1W', value: 'WEEK' },
  { label: '1M', value: 'MONTH' },
  { label: '3M', value: 'QUARTER' },
  { label: '1Y', value: 'YEAR' },
  { label: 'ALL', value: 'ALL' },
] as const satisfies { label: string; value: Duration }[];

/** How many hours lie between two points of a range. */
export const PRECISION_IN_HOUR: Record<Duration, number> = {
  DAY: 1,
  WEEK: 6,
  MONTH: 24,
  QUARTER: 24,
  HALF_YEAR: 24,
  YEAR: 48,
  ALL: 48,
};

/** The codes that hold what was typed. */
export const matching = (codes: string[], text: string) =>
  codes.filter((code) => code.includes(text.normalize('NFKC').trim().toUpperCase()));

/** A coin that is pinned comes first; one that was pinned goes back among the others. */
export const toggleFavorite = (favorites: string[], code: string) =>
  favorites.includes(code)
    ? favorites.filter((favorite) => favorite !== code)
    : [code, ...favorites];

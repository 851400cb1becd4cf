/** The year of Taiwan's calendar is the Gregorian one less this. */
export const TW_YEAR_OFFSET = 1911;

/** Where a birthday field starts. */
export const INITIAL_DATE = '1990-01-01';

export const range = (start: number, end: number, step = 1) =>
  Array.from({ length: Math.floor((end - start) / step) + 1 }, (_, index) => start + index * step);

/** While no year is chosen, February may have its 29th day. */
export const getLastDateInMonth = (year = 2000, month = 1) =>
  new Date(Date.UTC(year, month, 0)).getUTCDate();

const DAY_MS = 24 * 60 * 60 * 1000;

/** The days from b to a, two dates written as 2026-01-31. */
export const diffDays = (a: string, b: string) => (Date.parse(a) - Date.parse(b)) / DAY_MS;

export const isAfter = (a: string, b: string) => diffDays(a, b) > 0;

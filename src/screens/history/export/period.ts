import { diffDays, formatTime } from 'kestrova-native-ui';
import type { TextKey } from '@/texts/texts';

/** Calendar days, as in 2026-01-31; one that is still being typed is empty. */
export type Period = { start: string; end: string };

const DAY = 86_400_000;

/** Read and written as a day in Greenwich, where all of them have the same length. */
const plusDays = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

/** From the first day to the last one. */
const LONGEST = 365;

export const today = () => formatTime(Date.now(), 'YYYY-MM-DD');

export const tomorrow = () => plusDays(today(), 1);

/** What each choice stands for on a given day. */
const PRESETS = {
  last1M: (day: string) => ({ start: plusDays(day, -30), end: day }),
  last1Y: (day: string) => {
    const year = Number(day.slice(0, 4)) - 1;
    return { start: `${year}-01-01`, end: `${year}-12-31` };
  },
  this1Y: (day: string) => ({ start: `${day.slice(0, 4)}-01-01`, end: day }),
  custom: (day: string) => ({ start: plusDays(day, -LONGEST), end: day }),
};

export type Preset = keyof typeof PRESETS;

export const PRESET_NAMES = Object.keys(PRESETS) as Preset[];

export const periodOf = (preset: Preset, day = today()): Period => PRESETS[preset](day);

/** Moves one end of a period. The other one follows when it would be more than a year away. */
export function moveEnd(period: Period, moved: keyof Period, day: string): Period {
  const next = { ...period, [moved]: day };
  if (!(diffDays(next.end, next.start) > LONGEST)) return next;
  return moved === 'start'
    ? { ...next, end: plusDays(day, LONGEST) }
    : { ...next, start: plusDays(day, -LONGEST) };
}

/** What keeps a period from being asked for. */
export function periodError({ start, end }: Period): TextKey | undefined {
  const days = diffDays(end, start);
  if (days < 0) return 'exportTransactionHistory:error.start_time_greater_than_end_time';
  return days > LONGEST ? 'exportTransactionHistory:error.max_range' : undefined;
}

const startOf = (day: string) => new Date(`${day}T00:00`).getTime() / 1000;

/** The first and the last second of a period where the member is. */
export const toSeconds = ({ start, end }: Period) => ({
  startTime: startOf(start),
  endTime: startOf(plusDays(end, 1)) - 1,
});

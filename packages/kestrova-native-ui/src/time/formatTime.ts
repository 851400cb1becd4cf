const two = (value: number) => String(value).padStart(2, '0');

const FIELDS: Record<string, (date: Date) => string> = {
  YYYY: (date) => String(date.getFullYear()),
  MM: (date) => two(date.getMonth() + 1),
  DD: (date) => two(date.getDate()),
  HH: (date) => two(date.getHours()),
  mm: (date) => two(date.getMinutes()),
  ss: (date) => two(date.getSeconds()),
};

/** A point in time (ms since the epoch) in the device's local time, as in `YYYY-MM-DD HH:mm:ss`. */
export function formatTime(time: number, format: string) {
  const date = new Date(time);
  return format.replace(/YYYY|MM|DD|HH|mm|ss/g, (field) => FIELDS[field]!(date));
}

/** A number of seconds as minutes and seconds: 600 is 10:00. */
export const formatCountdown = (seconds: number) =>
  `${two(Math.floor(seconds / 60))}:${two(Math.floor(seconds % 60))}`;

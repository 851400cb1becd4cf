import { formatTime } from 'kestrova-native-ui';

/** A time as the server sends it: milliseconds, as a number or as a text. */
type Time = number | string | null | undefined;

const textOf = (format: string) => (time: Time) => (time ? formatTime(Number(time), format) : '');

export const minuteText = textOf('YYYY-MM-DD HH:mm');

export const secondText = textOf('YYYY-MM-DD HH:mm:ss');

import { formatTime } from 'kestrova-native-ui';
import { UNKNOWN } from '@/api/money/lending';

/** A time as the server sends it, to the second. */
export const fullTime = (time: string | number | null | undefined) =>
  time ? formatTime(Number(time), 'YYYY-MM-DD HH:mm:ss') : UNKNOWN;

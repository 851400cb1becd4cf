import { storage } from '@/services/storage';

/** When the last code by SMS was asked for, in ms since the epoch. The wait for the next one outlives the screen. */
const ENTRY = 'smsSentAt';

export const readSmsSentAt = () => storage.read(ENTRY).then(Number, () => 0);

export const storeSmsSentAt = (time: number) => storage.write(ENTRY, String(time)).catch(() => {});

/** Called once the code has served its purpose: the next one starts a wait of its own. */
export const resetCountdown = () => void storage.remove(ENTRY).catch(() => {});

/** The answer to a request for a code holds the code's id in the one field that was asked for. */
export const otpIdIn = (data: object = {}): string | undefined =>
  Object.values(data)[0]?.otpId || undefined;

import { storage } from '@/services/storage';

/** When the last code by SMS was asked for, in ms since the epoch. The wait for the next one outlives the screen. */
const ENTRY = 'smsSentAt';

export const readSmsSentAt = () => storage.read(ENTRY).then(Number, () => 0);

export const storeSmsSentAt = (time: number) => storage.write(ENTRY, String(time)).catch(() => {});

/** Called once the code has served its purpose: the next one starts a wait of its own. */
export const resetCountdown = () => void storage.remove(ENTRY).catch(() => {});

import type * as native from '@/widgets/page/brightness';

/** A page can't change the screen. */
export const setFullBrightness: typeof native.setFullBrightness = async () => {};

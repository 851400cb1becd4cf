/** Browsers go back when somebody swipes. */
export const SlidingPages = undefined;

/** A browser takes such a finger for its own way back. */
export const SlidingPages = undefined;

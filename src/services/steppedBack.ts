/** Waits for a browser to follow a screen that has just been closed. Phones have no history of their own to step in. */
export const steppedBack = async () => {};

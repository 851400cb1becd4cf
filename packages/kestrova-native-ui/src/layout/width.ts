/** The widest window of the mobile layout, and the width of centred content on the desktop. */
export const MAX_WIDTH = 767;

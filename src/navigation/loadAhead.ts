/** Phones have all code in the app. */
export const loadAhead = () => {};

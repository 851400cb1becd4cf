/** The phones' screen readers turn to a new screen by themselves. */
export const OpeningFocus = () => null;

/** The phones' screen readers turn to a new screen by themselves. */
export const OpeningFocus = (_props: { title: string }) => null;

/** Phones press what has the focus by themselves. */
export const pressByKeys = () => {};

/** For text fields. */
export const ENTER: { blurOnSubmit?: false } = {};

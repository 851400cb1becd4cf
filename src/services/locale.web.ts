import type * as native from './locale';

/** The library finds out much more than the language, which takes a slow phone longer than a frame. */
export const deviceLocale: typeof native.deviceLocale = () => navigator.language;

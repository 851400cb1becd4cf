import type * as native from './checkMinimumVersion';

/** A page is always of the latest version. */
export const checkMinimumVersion: typeof native.checkMinimumVersion = async () => {};

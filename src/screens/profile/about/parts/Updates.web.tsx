import type * as native from './Updates';

/** A page is always of the latest version. */
export const Updates: typeof native.Updates = () => null as never;

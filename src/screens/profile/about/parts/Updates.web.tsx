/** A page is always of the latest version. */
export const Updates = () => null;

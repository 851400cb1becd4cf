/** Has the browser ask before it leaves the page, until the returned function is called. A phone has no such pages. */
export const holdPage = (): (() => void) => () => {};

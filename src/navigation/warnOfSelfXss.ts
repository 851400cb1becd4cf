/** Only browsers have a console that a stranger can talk somebody into using. */
export const warnOfSelfXss = () => {};

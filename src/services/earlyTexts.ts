/** Asks for the texts ahead of everything else; a phone has them in the app. */
export const requestTexts = () => {};

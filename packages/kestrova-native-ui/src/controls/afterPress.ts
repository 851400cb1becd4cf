/** Does what moves the page. Phones find what was pressed where the finger came down, so there it needn't wait. */
export const afterPress = (action: () => void) => action();

/** A phone that shows a keypad has no other keyboard. */
export const useTypedKeys = (_keys: string[], _onKey: (key: string) => void) => {};

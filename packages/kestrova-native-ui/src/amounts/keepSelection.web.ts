import type * as native from './keepSelection';

/** Browsers select the text for whoever comes by the keyboard, to type over it. */
export const keepSelection: typeof native.keepSelection = ({ target }) => {
  const input = target as unknown as HTMLInputElement;
  const { value, selectionStart, selectionEnd } = input;
  const isSelected = selectionStart === 0 && selectionEnd === value.length;
  if (value && isSelected) queueMicrotask(() => input.select());
};

import { useState } from 'react';
import type * as native from './useComposed';

/** Whoever changes the text before it is composed gets it once more with the next letter. */
export const useComposed: typeof native.useComposed = (value) => {
  const [composed, compose] = useState<string>();
  return {
    value: value === undefined ? undefined : (composed ?? value),
    onChange({ target, nativeEvent }) {
      const { isComposing, text } = nativeEvent as unknown as InputEvent & { text: string };
      if (!isComposing) return;
      compose(text);
      const field = target as unknown as HTMLInputElement;
      field.addEventListener('compositionend', () => compose(undefined), { once: true });
    },
  };
};

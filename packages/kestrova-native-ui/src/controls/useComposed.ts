import type { TextInputChangeEvent } from 'react-native';

/** The properties of a field that leave its text alone while an input method composes it. Phones see to that themselves. */
export const useComposed = (
  value?: string,
): { value?: string; onChange?: (event: TextInputChangeEvent) => void } => ({ value });

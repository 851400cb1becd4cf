import type { FocusEvent } from 'react-native';

/** Keeps a field's whole text selected when another one takes its place. On phones nothing is selected by itself. */
export const keepSelection = (_focus: FocusEvent) => {};

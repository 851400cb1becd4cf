/** The kinds of yield products, in display order. Their names are the same in every language. */
export const KINDS = [
  { label: 'Lending', value: 'lending' },
  { label: 'Orbela', value: 'defi' },
] as const;

export type Kind = (typeof KINDS)[number]['value'];

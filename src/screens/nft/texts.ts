/** Descriptions mark the end of a line by a backslash and an n. */
export const replaceBreakLineSymbols = (description: string | null | undefined) =>
  (description ?? '').replaceAll('\\n', '\n');

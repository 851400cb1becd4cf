/**
 * Groups of four, four and five letters and digits, also out of the wide ones that Chinese keyboards type; nothing else
 * counts, and no more of them.
 */
export function groupCode(text: string) {
  const signs = text.normalize('NFKC').replace(/[^a-z\d]/gi, '');
  return [signs.slice(0, 4), signs.slice(4, 8), signs.slice(8, 13)].filter(Boolean).join('-');
}

export const plainCode = (grouped: string) => grouped.replaceAll('-', '');

/** The shortest code. */
export const isWhole = (grouped: string) => plainCode(grouped).length >= 12;

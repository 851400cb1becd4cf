export const Size = { XS: 'XS', S: 'S', M: 'M', L: 'L', XL: 'XL' } as const;

export type Size = keyof typeof Size;

export const sizes = {
  textFontSize: { XS: 12, S: 14, M: 16, L: 18, XL: 22 },
  textInputHeight: { XS: 24, S: 32, M: 40, L: 48, XL: 56 },
  buttonFontSize: { XS: 12, S: 14, M: 16, L: 24, XL: 30 },
  buttonHeight: { XS: 26, S: 34, M: 42, L: 50, XL: 58 },
} satisfies Record<string, Record<Size, number>>;

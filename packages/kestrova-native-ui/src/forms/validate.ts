export type Values = Record<string, string | null | undefined>;

export type Rule = {
  /** Gets the text and the other values of the same form. */
  isMet: (text: string, values: Values) => boolean;
  message: string;
};

/** The messages of the rules that each value breaks, or nothing when all is well. */
export function validate(values: Values, rules: Record<string, readonly Rule[]>) {
  const failures = Object.entries(rules).flatMap(([name, ofName]) => {
    const text = values[name] ?? '';
    const broken = ofName.filter(({ isMet }) => !isMet(text, values));
    return broken.length ? [[name, broken.map(({ message }) => message)] as const] : [];
  });
  return failures.length ? (Object.fromEntries(failures) as Record<string, string[]>) : undefined;
}

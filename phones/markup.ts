export type Values = Record<string, any>;

export const escape = (text: unknown) =>
  String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** One element of a page, without what isn't known of it. */
export function tag(name: string, values: Values, inner = '') {
  const known = Object.entries(values).filter(([, value]) => value != null);
  return `<${name} ${known.map(([key, value]) => `${key}="${escape(value)}"`).join(' ')}>${inner}</${name}>`;
}

/** The phones' colours are numbers: first how opaque they are, then red, green and blue. */
export const colourOf = (value?: number) =>
  value == null
    ? undefined
    : `#${(value >>> 0)
        .toString(16)
        .padStart(8, '0')
        .replace(/(..)(.{6})/, '$2$1')}`;

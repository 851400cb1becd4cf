import type { Read } from './stack';

/** How the parameters of an address are read. What makes no sense counts as left out. */

export const text: Read<string> = (value) => value || undefined;

export const flag: Read<boolean> = (value) => /^true$/i.test(value) || undefined;

/** What is no number at all is one that fits nothing. */
export const number: Read<number> = Number;

/** How many of something, from one on. */
export const amount: Read<string> = (value) => (/^[1-9]\d*$/.test(value) ? value : undefined);

export const coin: Read<string> = (value) =>
  /^[a-z0-9]{2,12}$/i.test(value) ? value.toUpperCase() : undefined;

export const oneOf =
  <Value extends string>(...values: readonly Value[]): Read<Value> =>
  (value) =>
    values.find((known) => known === value);

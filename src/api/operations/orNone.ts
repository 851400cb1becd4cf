/**
 * What a member has none of may come as null. That counts only when nothing failed: what isn't known is never taken for
 * nothing.
 */
export const orNone = <Value>(value: Value | null | undefined, none: Value, error: unknown) =>
  value ?? (value === null && !error ? none : undefined);

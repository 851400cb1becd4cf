import { Refusal } from './brokerage.ts';
import type { PageInput } from './schema.types.d.ts';

/** The page of a list that was asked for; all of it when none was. */
export function pageOf<Entry>(entries: readonly Entry[], page?: PageInput) {
  if (!page) return entries;
  const [size, after] = [Number(page.pageSize), Number(page.after)];
  if (!Number.isInteger(size) || !Number.isInteger(after) || size < 1 || after < 0) {
    throw new Refusal(400, `${JSON.stringify(page)} is no page`);
  }
  return entries.slice(after, after + size);
}

import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Account, Area, Brokerage, Ending } from './brokerage.ts';
import { readJson, sendJson } from './json.ts';

const here = (path: string) => new URL(path, import.meta.url);

interface Outside {
  areas: Area[];
  getBrokerage: () => Brokerage;
  cut: () => void;
  reset: () => void;
}

/** The calls under /sandbox, through which people and tests see and change what no client can. */
export function openOutside({ areas, getBrokerage, cut, reset }: Outside) {
  const setters = Object.assign({}, ...areas.map((area) => area.set)) as NonNullable<Area['set']>;

  function set({ account: email, ...changes }: { account: string }) {
    const brokerage = getBrokerage();
    const account = brokerage.accounts.find((each) => each.email === email);
    if (!account) throw new Error(`There is no account ${email}`);
    for (const [name, value] of Object.entries(changes)) {
      if (!setters[name]) throw new Error(`An account has no ${name} to set`);
      setters[name](account, value as never, brokerage);
    }
  }

  function next({ field, answer }: { field: string; answer: Ending }) {
    const { endings } = getBrokerage();
    endings.set(field, [...(endings.get(field) ?? []), answer]);
  }

  const told = ({ email, password, shows, totpSeed }: Account) => ({
    email,
    password,
    shows,
    totpSeed,
  });

  const reads: Record<string, () => unknown> = {
    accounts: () => getBrokerage().accounts.map(told),
    outbox: () => getBrokerage().outbox,
    requests: () => getBrokerage().requests,
  };
  const acts: Record<string, (input: never) => void> = { next, set, cut, reset };

  return async (request: IncomingMessage, response: ServerResponse, path: string) => {
    const name = path.replace(/^\/sandbox\/?/, '');
    const picture = /^pictures\/([\w.-]+\.png)$/.exec(name)?.[1];
    if (request.method === 'POST' && acts[name]) {
      try {
        acts[name]((await readJson(request)) as never);
        return sendJson(response, { done: true });
      } catch (error) {
        return sendJson(response, { error: (error as Error).message }, 400);
      }
    }
    if (reads[name]) return sendJson(response, reads[name]());
    if (name === '' || picture) {
      const type = picture ? 'image/png' : 'text/html; charset=utf-8';
      response.writeHead(200, { 'Content-Type': type });
      return response.end(readFileSync(here(picture ? `pictures/${picture}` : 'page.html')));
    }
    return sendJson(response, { error: `There is nothing at ${request.method} ${path}` }, 404);
  };
}

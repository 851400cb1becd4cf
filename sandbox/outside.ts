/*
 * Answers the calls under /sandbox, by which people and tests steer the brokerage. Posted names
 * run an act, other names give a reading, and what is left is looked for among the files. The
 * setters, readings and buttons are gathered once from the areas, so an area adds its own without
 * a change here. Whatever an act throws becomes an answer with status 400 and its message.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { AREAS, PARTS } from './areas.ts';
import { signInFromOutside } from './auth/signIn.ts';
import type { Account, Brokerage, Ending } from './brokerage.ts';
import { APART, sendFile } from './files.ts';
import { readJson, sendJson } from './json.ts';

interface Outside {
  /** The fields whose next answer can be settled. */
  asked: Set<string>;
  /**
   * Called afresh at each use, so that a brokerage that has been exchanged meanwhile is picked up.
   */
  getBrokerage: () => Brokerage;
  cut: () => void;
  reset: () => void;
}

/**
 * All areas share one set of names: where two use the same one, the later area wins. Areas without
 * this part add nothing.
 */
const gather = <Name extends 'set' | 'setForAll' | 'reads'>(name: Name) =>
  Object.assign({}, ...PARTS.map((area) => area[name])) as NonNullable<(typeof PARTS)[0][Name]>;

const setters = gather('set');
const settersForAll = gather('setForAll');
const readers = gather('reads');

/** The changes that people are offered, by area. */
const buttons = Object.entries(AREAS).flatMap(([area, parts]) =>
  parts.flatMap((part) =>
    Object.entries(part.buttons ?? {}).map(([title, change]) => ({
      area,
      title,
      change,
      isForAll: Object.keys(change).every((name) => name in settersForAll),
    })),
  ),
);

/** The page for people, or a file that an area serves. */
async function readFileAt(name: string) {
  // Fits names of one area and one file, such as 'nft/a.js', which is read from nft/files/a.js.
  // The file name can't start with a dot.
  const [, area, own] = /^(\w+)\/([\w-][\w.-]*)$/.exec(name) ?? [];
  const file = name === '' ? 'page.html' : `${area}/files/${own}`;
  // Any failure to read becomes undefined, which the caller answers with 404.
  const content = await readFile(new URL(file, import.meta.url)).catch(() => undefined);
  return content && { file, content };
}

/** The calls under /sandbox, through which people and tests see and change what no client can. */
export function openOutside({ asked, getBrokerage, cut, reset }: Outside) {
  function accountAt(email: string) {
    const account = getBrokerage().accounts.find((each) => each.email === email);
    if (!account) throw new Error(`There is no account ${email}`);
    return account;
  }

  async function set({ account: email, ...changes }: { account?: string }) {
    const account = email === undefined ? undefined : accountAt(email);
    // Changes are made one after the other in the order given. If one throws, those before it
    // remain.
    for (const [name, value] of Object.entries(changes)) {
      const [change, changeForAll] = [setters[name], settersForAll[name]];
      if (!change && !changeForAll) throw new Error(`There is no ${name} to set`);
      // A setter for all goes first and ignores the account. So stoppedNfts needs no account,
      // while nft does.
      if (changeForAll) await changeForAll(value as never, getBrokerage());
      else if (account) await change!(account, value as never, getBrokerage());
      else throw new Error(`Whose ${name}? Name an account`);
    }
  }

  function next({ field, answer }: { field: string; answer: Ending }) {
    if (!asked.has(field)) throw new Error(`The schema has no field ${field}`);
    // Only a missing answer is refused; null passes as an answer.
    if (answer === undefined) throw new Error(`How is ${field} to end? Give an answer`);
    const { endings } = getBrokerage();
    // Answers for one field queue up in the order they were given.
    endings.set(field, [...(endings.get(field) ?? []), answer]);
  }

  // Picks out four fields, so the rest of the account isn't sent along.
  const shown = ({ email, password, shows, totpSeed }: Account) => ({
    email,
    password,
    shows,
    totpSeed,
  });

  const reads: Record<string, (brokerage: Brokerage) => unknown> = {
    ...readers,
    accounts: ({ accounts }) => accounts.map(shown),
    buttons: () => buttons,
    fields: () => [...asked].sort(),
    outbox: ({ outbox }) => outbox,
    requests: ({ requests }) => requests,
  };

  const acts: Record<string, (input: never) => unknown> = {
    next,
    set,
    release: () => {
      // Empties the list before anything goes on, so a request held during the loop waits for the
      // next release.
      for (const goOn of getBrokerage().held.splice(0)) goOn();
    },
    cut,
    reset,
    signIn: ({ account }: { account: string }) =>
      signInFromOutside(getBrokerage(), accountAt(account)),
  };

  return async (request: IncomingMessage, response: ServerResponse, path: string) => {
    // The bare path leaves an empty name, which leads to the page for people.
    const name = path.replace(/^\/sandbox\/?/, '');
    if (request.method === 'POST' && acts[name]) {
      try {
        const result = await acts[name]((await readJson(request)) as never);
        // Acts that return nothing, such as set and next, are answered with done.
        return sendJson(response, result ?? { done: true });
      } catch (error) {
        return sendJson(response, { error: (error as Error).message }, 400);
      }
    }
    if (reads[name]) return sendJson(response, reads[name](getBrokerage()));
    const found = await readFileAt(name);
    if (found) return sendFile(request, response, found.file, found.content, APART);
    return sendJson(response, { error: `There is nothing at ${request.method} ${path}` }, 404);
  };
}

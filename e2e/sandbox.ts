import assert from 'node:assert/strict';
import { after, beforeEach } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Letter } from '../sandbox/letters.ts';
import { startSandbox } from '../sandbox/server.ts';

const OPTIONS = {
  site: process.env.WEB_BUILD ?? 'dist/web',
  ticks: { markets: 30, perSecond: 2 },
};

/** As long as the browser waits for what a test expects of a page. */
const PATIENCE = 30_000;

let server = await startSandbox(OPTIONS);
const { address } = server;

/** Asks again and again until there is an answer. */
export async function until<Answer>(ask: () => Promise<Answer | undefined>, what: string) {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await setTimeout(50)) {
    const answer = await ask();
    if (answer !== undefined) return answer;
  }
  return assert.fail(`${what} did not happen`);
}

/** The latest letter of each kind that the test has read. */
const read = new Map<string, number>();

/** The brokerage that the pages talk to. Every test finds it as at its start. */
export const sandbox = {
  address,

  /** A call under /sandbox. With an input it acts, without one it reads, as in `call('outbox')`. */
  async call(name: string, input?: object) {
    const body = JSON.stringify(input);
    const answer = await fetch(`${address}/sandbox/${name}`, input && { method: 'POST', body });
    const content = await answer.json();
    assert.ok(answer.ok, `${name} was refused: ${content.error}`);
    return content;
  },

  /** The variables of every call of a field so far, newest first. */
  async requests<Variables>(field: string) {
    const requests: { field: string; variables: Variables }[] = await sandbox.call('requests');
    return requests.filter((request) => request.field === field).map(({ variables }) => variables);
  },

  /** Waits until a field was called so many times since the test began. */
  received: <Variables>(field: string, times = 1) =>
    until(async () => {
      const requests = await sandbox.requests<Variables>(field);
      return requests.length >= times ? requests : undefined;
    }, `${times} of ${field}`),

  /** Waits for the newest letter of a kind that the test hasn't read yet. */
  async letter(kind: Letter['kind']) {
    const letter = await until(async () => {
      const letters: Letter[] = await sandbox.call('outbox');
      return letters.find((each) => each.kind === kind && each.id > (read.get(kind) ?? 0));
    }, `A letter by ${kind}`);
    read.set(kind, letter.id);
    return letter;
  },

  /** Takes the server away while something happens. */
  async whileDown(happens: () => Promise<void>) {
    await server.close();
    try {
      await happens();
    } finally {
      server = await startSandbox({ ...OPTIONS, port: Number(new URL(address).port) });
    }
  },
};

beforeEach(async () => {
  await sandbox.call('reset', {});
  read.clear();
});
after(() => server.close());

import assert from 'node:assert/strict';
import { after, beforeEach, type TestContext } from 'node:test';
import type { Locator } from 'playwright-core';
import { startSandbox } from '../sandbox/server.ts';
import { openBrowser, PHONE } from './browser.ts';

const DEVICES = {
  phone: PHONE,
  desktop: { viewport: { width: 1280, height: 800 } },
};

const LOCALES = { en: 'en-US', 'zh-TW': 'zh-TW' };

const OPTIONS = { site: 'dist/web', ticks: { markets: 30, perSecond: 2 } };

const browser = await openBrowser();
let server = await startSandbox(OPTIONS);
const { address } = server;

/** The brokerage that the pages talk to. Every test finds it as at its start. */
export const sandbox = {
  /** A call under /sandbox. With an input it acts, without one it reads, as in `call('outbox')`. */
  async call(name: string, input?: object) {
    const body = JSON.stringify(input);
    const answer = await fetch(`${address}/sandbox/${name}`, input && { method: 'POST', body });
    assert.ok(answer.ok, `${name} was refused`);
    return answer.json();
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

beforeEach(() => sandbox.call('reset', {}));
after(async () => {
  await browser.close();
  await server.close();
});

interface Visitor {
  device?: keyof typeof DEVICES;
  language?: keyof typeof LOCALES;
  /** What the app saved at an earlier visit, by key. */
  saved?: Record<string, string>;
  /** Errors that the test itself provokes. Any other one fails it. */
  provokes?: RegExp;
}

/** Opens the app for somebody who has a browser of their own. */
export async function visit(
  t: TestContext,
  path: string,
  { device = 'phone', language = 'en', saved = {}, provokes }: Visitor = {},
) {
  const localStorage = Object.entries(saved).map(([name, value]) => ({ name, value }));
  const context = await browser.newContext({
    ...DEVICES[device],
    locale: LOCALES[language],
    timezoneId: 'Asia/Taipei',
    storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
  });
  context.setDefaultTimeout(10_000);

  const errors: string[] = [];
  context.on('weberror', (thrown) => errors.push(String(thrown.error().stack)));
  context.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  t.after(async () => {
    await context.close();
    const faults = errors.filter((error) => !provokes?.test(error));
    assert.deepEqual(faults, [], 'The page had errors');
  });

  const page = await context.newPage();
  await page.goto(address + path);
  return page;
}

/** Waits until so many of the elements show something else than now. */
export async function changes(t: TestContext, elements: Locator, count = 1) {
  await elements.first().waitFor();
  const before = await elements.allTextContents();
  const check = async () => {
    const texts = await elements.allTextContents();
    const changed = texts.filter((text, index) => text !== before[index]);
    assert.ok(changed.length >= count, `${changed.length} of ${texts.length} have changed`);
  };
  await t.waitFor(check, { timeout: 10_000 });
}

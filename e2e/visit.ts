import assert from 'node:assert/strict';
import { rmSync } from 'node:fs';
import { after, type TestContext } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { openBrowser, PHONE } from './browser.ts';
import { sandbox, until } from './sandbox.ts';

export { sandbox };

const DEVICES = {
  phone: PHONE,
  desktop: { viewport: { width: 1280, height: 800 } },
};

const LOCALES = { en: 'en-US', 'zh-TW': 'zh-TW' };

const browser = await openBrowser();
after(() => browser.close());

interface Visitor {
  device?: keyof typeof DEVICES;
  language?: keyof typeof LOCALES;
  /** The e-mail address of whoever has signed in at an earlier visit. */
  member?: string;
  /** What the app saved at an earlier visit, by key. */
  saved?: Record<string, string>;
  /** Whether the test lets time pass, by `page.clock`. */
  hurries?: boolean;
  /** Errors that the test itself provokes. Any other one fails it. */
  provokes?: RegExp;
}

/** What the app saved when the member signed in. */
async function savedSession(member: string) {
  const auth = await sandbox.call('signIn', { account: member });
  return { kestrova: JSON.stringify({ ROOT_QUERY: { auth } }) };
}

/** Opens the app for somebody who has a browser of their own. */
export async function visit(
  t: TestContext,
  path: string,
  { device = 'phone', language = 'en', member, saved, hurries, provokes }: Visitor = {},
) {
  const entries = { ...(member && (await savedSession(member))), ...saved };
  const localStorage = Object.entries(entries).map(([name, value]) => ({ name, value }));
  const context = await browser.newContext({
    ...DEVICES[device],
    locale: LOCALES[language],
    timezoneId: 'Asia/Taipei',
    storageState: { cookies: [], origins: [{ origin: sandbox.address, localStorage }] },
    // Packing the build takes longer than sending it to the next room.
    extraHTTPHeaders: { 'Accept-Encoding': 'identity' },
  });

  if (hurries) await context.clock.install();

  const errors: string[] = [];
  context.on('weberror', (thrown) => errors.push(String(thrown.error().stack)));
  context.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  const getFaults = () => errors.filter((error) => !provokes?.test(error));

  const page = await context.newPage();
  const title = `${t.name} ${member ?? device}`.replace(/[^\w@.]+/g, ' ');
  const picture = `dist/failed/${title}.png`;
  rmSync(picture, { force: true });
  t.after(async () => {
    const { passed } = t as TestContext & { passed: boolean };
    if (!passed || getFaults().length > 0) {
      await page.screenshot({ path: picture }).catch(() => {});
    }
    await context.close();
    assert.deepEqual(getFaults(), [], 'The page had errors');
  });

  await page.goto(sandbox.address + path);
  return page;
}

/** Buttons may show their names in capitals. */
export const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });

export const press = (within: Page | Locator, name: string) => button(within, name).click();

/** The title that a page shows. */
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true });

/** Waits until so many of the elements show something else than now. */
export async function changes(elements: Locator, count = 1) {
  await elements.first().waitFor();
  const before = await elements.allTextContents();
  await until(async () => {
    const texts = await elements.allTextContents();
    return texts.filter((text, index) => text !== before[index]).length >= count || undefined;
  }, `A change of ${count}`);
}

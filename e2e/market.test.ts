import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { changes, heading, visit } from './visit.ts';

/** The coins on screen that have a price. */
const coins = (page: Page) => page.getByRole('link').filter({ hasText: /\d[+-]\d+\.\d\d%$/ });

const VISITORS = [
  { device: 'phone', language: 'en', name: 'Bitcoin' },
  { device: 'phone', language: 'zh-TW', name: '比特幣' },
  { device: 'desktop', language: 'en', name: 'Bitcoin' },
  { device: 'desktop', language: 'zh-TW', name: '比特幣' },
] as const;

for (const { name, ...visitor } of VISITORS) {
  test(`a visitor watches prices move (${visitor.device}, ${visitor.language})`, async (t) => {
    const page = await visit(t, '/', visitor);
    await coins(page).filter({ hasText: name }).waitFor();
    await changes(coins(page), 20);
  });
}

test('a search finds a coin, and the way back leads to the market', async (t) => {
  const page = await visit(t, '/market');
  await page.getByRole('button', { name: 'Search a Coin' }).click();
  const field = page.getByRole('searchbox');
  await field.waitFor();
  await page.keyboard.type('doge', { delay: 50 });
  assert.equal(await field.inputValue(), 'doge');
  await page.getByRole('button', { name: 'Dogecoin' }).click();
  await heading(page, 'Dogecoin (DOGE)').waitFor();
  await page.getByRole('link', { name: 'back' }).click();
  await coins(page).filter({ hasText: 'Bitcoin' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/market');
});

test('a pinned coin comes first, also after a reload', async (t) => {
  const page = await visit(t, '/market');
  const first = coins(page).first().filter({ hasText: 'Solana' });
  await page.getByRole('button', { name: 'Edit Market List' }).click();
  await page.getByRole('switch', { name: 'Solana' }).click();
  await page.getByRole('link', { name: 'back' }).click();
  await first.waitFor();
  // What changes is saved once it has come to rest.
  await page.waitForFunction(() => /"favorite":[^}]*SOL/.test(localStorage.kestrova));
  await page.reload();
  await first.waitFor();
});

test('a coin of the wallet leads to its market, which was never open', async (t) => {
  const page = await visit(t, '/asset', { member: 'everything@example.com' });
  await page.getByText('XLM', { exact: true }).click();
  await coins(page).filter({ hasText: 'Stellar' }).click();
  await page.getByRole('button', { name: 'Buy' }).waitFor();
  await page.getByRole('link', { name: 'back' }).click();
  await coins(page).filter({ hasText: 'Dogecoin' }).waitFor();
});

test('an address that names no coin on offer says so', async (t) => {
  const page = await visit(t, '/market/NONE');
  await page.getByText('No results found').waitFor();
});

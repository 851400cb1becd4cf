import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { heading, press, visit } from './visit.ts';

/** What an earlier visit, an earlier version or a foreign hand may have left, and the language that comes of it. */
const ENTRIES = [
  { left: 'half an entry', entry: '{"ROOT_QUERY":{"auth":{"accessTo', greeting: 'Get Started' },
  { left: 'a list', entry: '[1,2]', greeting: 'Get Started' },
  {
    left: 'foreign kinds of values',
    entry: {
      ROOT_QUERY: {
        auth: { accessToken: 7, enabledTwoFactors: 'SMS' },
        preference: { language: 'tlh', duration: 3, fiatCurrency: 'EUR' },
        favorite: { currencies: 'BTC' },
        availableCurrencies: { currencies: '{}' },
      },
    },
    greeting: 'Get Started',
  },
  {
    left: 'the layout of an early version',
    entry: {
      '$ROOT_QUERY.auth': { accessToken: '', email: 'somebody@example.com' },
      '$ROOT_QUERY.preference': { language: 'zh-TW' },
      ROOT_QUERY: { auth: { type: 'id', id: '$ROOT_QUERY.auth', generated: true } },
    },
    greeting: '立即開始',
  },
];

for (const { left, entry, greeting } of ENTRIES) {
  test(`the app starts signed out with ${left}`, async (t) => {
    const kestrova = typeof entry === 'string' ? entry : JSON.stringify(entry);
    const page = await visit(t, '/market', { saved: { kestrova } });
    await page.getByRole('button', { name: greeting }).waitFor();
    await page.getByRole('link', { name: 'BTC' }).waitFor();
  });
}

test('the address of a coin opens it', async (t) => {
  const phone = await visit(t, '/market/ETH');
  await heading(phone, 'Ethereum (ETH)').waitFor();
  const desktop = await visit(t, '/market/ETH', { device: 'desktop' });
  await desktop.locator('[aria-current=page]', { hasText: 'Ethereum' }).waitFor();
});

test('an address inside of a flow opens what the flow starts from', async (t) => {
  const page = await visit(t, '/market/edit');
  await page.getByRole('button', { name: 'Edit Market List' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/market');
});

/** Waits for the page's title: on the way back a browser has the address before the app has the page. */
const shows = (page: Page, name: string) =>
  page.waitForFunction((title) => document.title === title, `${name} | Kestrova`);

test('the browser leads back through the tabs as they were open', async (t) => {
  const page = await visit(t, '/market');
  for (const name of ['Yield', 'Profile', 'Market']) {
    await page.getByRole('tab', { name, exact: true }).click();
    await shows(page, name);
  }
  for (const name of ['Profile', 'Yield', 'Market']) {
    await page.goBack();
    await shows(page, name);
  }
});

test('from a page in another tab the way back leads to where it was opened', async (t) => {
  const phone = await visit(t, '/asset', { member: 'member@example.com' });
  await phone.getByText('ETH', { exact: true }).last().click();
  await phone.getByRole('link', { name: 'Ethereum' }).click();
  await phone.waitForURL('**/market/ETH*');
  await phone.goBack();
  await shows(phone, 'Ethereum (ETH)');
  await phone.goBack();
  await shows(phone, 'Spot');

  const desktop = await visit(t, '/', { device: 'desktop' });
  for (const goBack of [() => desktop.goBack(), () => press(desktop, 'Back')]) {
    await desktop.getByRole('link', { name: 'Fees' }).click();
    await heading(desktop, 'Fees and Limits').waitFor();
    await goBack();
    await heading(desktop, 'Digital assets made simple').waitFor();
  }
});

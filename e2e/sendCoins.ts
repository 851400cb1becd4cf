import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { press, sandbox, visit } from './visit.ts';

export const MEMBER = 'member@example.com';

/** Opens the member's page of a currency in the wallet. */
export async function openAsset(t: TestContext, currency: string, provokes?: RegExp) {
  const page = await visit(t, '/asset', { member: MEMBER, hurries: true, provokes });
  await page.getByRole('link').getByText(currency, { exact: true }).click();
  return page;
}

/** From a contact of the address book to the question for the code. */
export async function sendTo(page: Page, contact: string, amount: string, currency = 'BTC') {
  await page.getByText(contact, { exact: true }).click();
  await page.getByRole('textbox', { name: currency }).fill(amount);
  await press(page, 'Withdraw');
  await confirm(page);
}

/** Agrees, and reads the warning for as long as it takes. */
export async function confirm(page: Page) {
  await page.getByRole('checkbox', { name: /irreversible/ }).click();
  await press(page, 'Submit Transaction');
  await page.getByRole('button', { name: /I understand \(/i }).waitFor();
  await page.clock.fastForward(10_000);
  await press(page, 'I Understand');
}

/** What the member has at their disposal, of a coin or a fiat. */
export async function balanceOf(currency: string) {
  const { accessToken } = await sandbox.call('signIn', { account: MEMBER });
  const answer = await fetch(`${sandbox.address}/graphql`, {
    method: 'POST',
    headers: { 'Client-ID': 'kestrova-sandbox', Authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({ query: '{ me { assets { currency balance } } }' }),
  });
  const { data } = await answer.json();
  const assets: { currency: string; balance: string }[] = data.me.assets;
  return assets.find((asset) => asset.currency === currency)?.balance;
}

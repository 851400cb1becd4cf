import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { press, sandbox, visit } from './visit.ts';

export const MEMBER = 'member@example.com';

/** Opens the form to trade a coin. */
export async function openTrade(t: TestContext, query: string, provokes?: RegExp) {
  const page = await visit(t, `/trade?${query}`, { member: MEMBER, provokes });
  await page.getByText(/^1\s\w+ = /).waitFor();
  return page;
}

/** Types an amount such as "1000 TWD". */
export async function type(page: Page, amount: string) {
  const [value = '', unit] = amount.split(' ');
  await page.getByRole('textbox', { name: unit }).fill(value);
}

export async function agreeAndSubmit(page: Page) {
  await page.getByRole('checkbox').click();
  await press(page, 'Submit Order');
}

interface Order {
  baseAmount: { value: string; currency: string };
  quoteAmount: { value: string; currency: string };
  price: string;
  fixedAmount: string;
  paymentType: string;
  debit: string;
}

/** The orders that the server has received, newest first. */
export async function orders(field: 'buy' | 'sell') {
  const requests = await sandbox.requests<{ order: Order }>(field);
  return requests.map(({ order }) => order);
}

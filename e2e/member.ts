import type { Page } from 'playwright-core';
import { press } from './visit.ts';

export const PASSWORD = 'Sandbox123';

export async function enterPassword(page: Page, email: string, password = PASSWORD) {
  await page.getByPlaceholder('E-Mail Address').fill(email);
  await page.getByPlaceholder('Password').fill(password);
  await press(page, 'Sign In');
}

export async function enterCode(page: Page, code: string) {
  await page.getByPlaceholder('000000').fill(code);
  await press(page, 'Submit');
}

import type { Page } from 'playwright-core';
import { sandbox } from './visit.ts';

/** Fills the sign-in form that the page shows, and then the code that comes by SMS. */
export async function signIn(page: Page, email: string) {
  await page.getByPlaceholder('E-Mail Address').fill(email);
  await page.getByPlaceholder('Password').fill('Sandbox123');
  await page.getByRole('button', { name: 'Sign In' }).click();
  const codeField = page.getByPlaceholder('000000');
  await codeField.waitFor();
  const [letter]: { code: string }[] = await sandbox.call('outbox');
  await codeField.fill(letter!.code);
  await page.getByRole('button', { name: 'Submit' }).click();
  await codeField.waitFor({ state: 'detached' });
}

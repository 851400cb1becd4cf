import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { sandbox } from './visit.ts';

async function codeBySms(): Promise<string> {
  const letters: { kind: string; code: string }[] = await sandbox.call('outbox');
  const letter = letters.find(({ kind }) => kind === 'sms');
  if (letter) return letter.code;
  await setTimeout(100);
  return codeBySms();
}

/** Fills the sign-in form that the page shows, and then the code that comes by SMS. */
export async function signIn(page: Page, email: string) {
  await page.getByPlaceholder('E-Mail Address').fill(email);
  await page.getByPlaceholder('Password').fill('Sandbox123');
  await page.getByRole('button', { name: 'Sign In' }).click();
  const field = page.getByPlaceholder('000000');
  await field.waitFor();
  await field.fill(await codeBySms());
  await page.getByRole('button', { name: 'Submit' }).click();
  await field.waitFor({ state: 'detached' });
}

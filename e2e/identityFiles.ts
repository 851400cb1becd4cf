import type { Page } from 'playwright-core';
import { press } from './visit.ts';

export const PHOTO = 'src/assets/images/img-selfie-id.png';

export const PDF = {
  name: 'registration.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4\n%%EOF'),
};

/** A point that can be looked through. */
export const CLEAR = {
  name: 'clear.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mNkYAAAAAYAAjCB0C8AAAAASUVORK5CYII=',
    'base64',
  ),
};

/** Chooses a file for the document that the page asks for, and confirms it. */
export async function upload(page: Page, file: string | typeof PDF = PHOTO) {
  const opened = page.waitForEvent('filechooser');
  await press(page, 'Select Photo');
  await (await opened).setFiles(file);
  await press(page.getByRole('alertdialog'), 'Submit');
}

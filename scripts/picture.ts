// Makes the README's picture anew out of the last web build: three screens, as a member has them on a phone.
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { MEMBER, openTrade, type } from '../e2e/tradeForm.ts';
import { visit } from '../e2e/visit.ts';

/** Each of the screens shows one as soon as it has its prices. */
const SUM = /^NT\$\s\d/;

async function photograph(page: Page) {
  await page.setViewportSize({ width: 390, height: 900 });
  await page.getByText(SUM).first().waitFor();
  // Drawings and photos come after the prices.
  await page.waitForLoadState('networkidle');
  const picture = await page.screenshot();
  return `<img src="data:image/png;base64,${picture.toString('base64')}">`;
}

test('the picture', async (t) => {
  const market = await photograph(await visit(t, '/market', { member: MEMBER }));
  const form = await openTrade(t, 'side=buy&currency=BTC');
  await type(form, '10000 TWD');
  const trade = await photograph(form);
  const wallet = await photograph(await visit(t, '/asset', { member: MEMBER }));

  const sheet = await form.context().browser()!.newPage();
  await sheet.setContent(`<!doctype html><style>
    body { display: flex; gap: 24px; width: max-content; margin: 0 }
    img { border: 1px solid #d0d0d6; border-radius: 32px }
  </style>${market}${trade}${wallet}`);
  await sheet
    .locator('body')
    .screenshot({ path: 'scripts/picture.webp', quality: 60, omitBackground: true });
});

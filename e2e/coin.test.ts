import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { changes, visit } from './visit.ts';

const RANGES = {
  '1D': 'DAY',
  '1W': 'WEEK',
  '1M': 'MONTH',
  '3M': 'QUARTER',
  '1Y': 'YEAR',
  ALL: 'ALL',
};

interface Answer {
  data?: { trendByQuote: { data: { price: string }[] } };
}

/** The highest and the lowest price of a range, as the server is about to tell them and as people read them. */
async function extremes(page: Page, duration: string) {
  let prices: number[] = [];
  await page.waitForResponse(async (response) => {
    const request = response.request();
    const asked = decodeURIComponent(request.url()) + request.postData();
    if (!asked.includes(`"duration":"${duration}"`)) return false;
    // A query that the server doesn't know by its hash yet is sent once more.
    const { data }: Answer = await response.json();
    prices = data?.trendByQuote.data.map(({ price }) => Number(price)) ?? [];
    return prices.length > 0;
  });
  return [Math.max(...prices), Math.min(...prices)].map((price) => price.toLocaleString('en'));
}

test('every range draws its prices and marks the highest and the lowest', async (t) => {
  const page = await visit(t, '/market/BTC');
  for (const [range, duration] of Object.entries(RANGES)) {
    const marks = extremes(page, duration);
    await page.getByRole('tab', { name: range, exact: true }).click();
    for (const mark of await marks) {
      // The market beneath may hold the same price.
      await page.getByText(mark, { exact: true }).filter({ visible: true }).waitFor();
    }
  }
});

test('the prices of a coin move while one looks at it', async (t) => {
  const page = await visit(t, '/market/ETH');
  for (const label of ['Buy Price', 'Sell Price']) {
    await changes(page.getByText(label).locator('..'));
  }
});

test('a tap on the chart leaves the live prices in place', async (t) => {
  const page = await visit(t, '/market/ETH');
  const price = page.getByText('Buy Price').locator('..');
  await price.waitFor();
  await page.touchscreen.tap(200, 400);
  await changes(price);
});
